import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { colors, generateOpacity } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { handleLayout } from '@/ui/layout/handleLayout';
import { windowOnContent } from '@/ui/layout/windowOnContent';

interface ExpandableTabProps {
  header: ReactElement;
  selected: boolean;
  /** What shows below the header while the tab is the chosen one. Without it the tab doesn't open. */
  children?: ReactNode;
  testID?: string;
}

const DURATION = 300;

/** One of several things to choose from. The chosen one opens. */
export function ExpandableTab({ header, selected, children, testID }: ExpandableTabProps) {
  const [contentHeight, setContentHeight] = useState(0);
  const [hasContent, setHasContent] = useState(selected);
  const openness = useDerivedValue(() => withTiming(selected ? 1 : 0, { duration: DURATION }));
  const room = useAnimatedStyle(() => ({ maxHeight: openness.get() * contentHeight }));

  useEffect(() => {
    if (selected) {
      setHasContent(true);
      return;
    }
    const timer = setTimeout(() => setHasContent(false), DURATION);
    return () => clearTimeout(timer);
  }, [selected]);

  return (
    <Box
      mv="s"
      borderWidth={2}
      borderRadius={12}
      borderColor={colors.lightGrey}
      backgroundColor={colors.lightGrey}
      style={selected && styles.selected}
      testID={testID}
    >
      {header}
      {children && (selected || hasContent) && (
        <Animated.View style={[windowOnContent, room]} aria-hidden={!selected}>
          <Box
            pb="m"
            flexShrink={0}
            onLayout={handleLayout(setContentHeight)}
            testID="expandable-tab-content"
          >
            {children}
          </Box>
        </Animated.View>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({
  selected: {
    borderColor: colors.green.dark,
    backgroundColor: colors.white,
    boxShadow: `0px 4px 4px ${generateOpacity(colors.black, 0.15)}`,
  },
});
