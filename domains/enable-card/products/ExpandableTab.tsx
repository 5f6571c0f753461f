import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';
import { handleLayout } from '@/ui/layout/handleLayout';

interface ExpandableTabProps {
  collapsedContent: ReactElement;
  expandedContent: ReactElement;
  disabledContent: ReactElement;
  selected: boolean;
  disabled: boolean;
  testID: string;
}

/** Grows from the collapsed content to the expanded one, which fades in over it. */
export function ExpandableTab({
  collapsedContent,
  expandedContent,
  disabledContent,
  selected,
  disabled,
  testID,
}: ExpandableTabProps) {
  const [collapsedHeight, setCollapsedHeight] = useState(68);
  const [contentHeight, setContentHeight] = useState(122);
  const openness = useDerivedValue(() => withTiming(selected ? 1 : 0, TIMING));
  const room = useAnimatedStyle(() => ({
    height: collapsedHeight + (contentHeight - collapsedHeight) * openness.get(),
  }));
  const fade = useAnimatedStyle(() => ({ opacity: openness.get() }));

  return (
    <Animated.View style={[styles.frame, !disabled && styles.outlined]} testID={testID}>
      <Animated.View style={room}>
        <Animated.View style={styles.face} aria-hidden={selected} onLayout={handleLayout(setCollapsedHeight)}>
          {disabled ? disabledContent : collapsedContent}
        </Animated.View>
        <Animated.View
          style={[styles.face, fade]}
          aria-hidden={!selected}
          onLayout={handleLayout(setContentHeight)}
        >
          {expandedContent}
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}

const TIMING = { duration: 200 };

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', borderRadius: 10 },
  outlined: { borderWidth: 1, borderColor: colors.emeraldGreen },
  face: { position: 'absolute', top: 0, left: 0, right: 0 },
});
