import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { StyledText, type StyledTextProps } from './StyledText';

export interface SlotTextProps extends Pick<StyledTextProps, 'type' | 'color' | 'colorMode'> {
  /** How much a larger text size of the device may enlarge the digits. */
  maxFontSizeMultiplier?: number;
}

interface AnimatedSlotProps extends SlotTextProps {
  /** The digit that shows. */
  value: number;
  /** How long the reel rolls to `value`, in milliseconds. */
  duration: number;
  /** Height of the window through which one digit is seen, in points. */
  height: number;
}

/** The digits of a reel, from top to bottom. They are laid out only once, however often the reel rolls. */
const REEL = [9, 8, 7, 6, 5, 4, 3, 2, 1, 0];

/** One digit, which rolls into place like the reel of a slot machine. */
export function AnimatedSlot({ value, duration, height, ...text }: AnimatedSlotProps) {
  const target = REEL.indexOf(value);
  const offset = useSharedValue(duration === 0 ? target : 0);

  useEffect(() => {
    offset.set(duration === 0 ? target : withTiming(target, { duration, easing: Easing.bounce }));
  }, [offset, target, duration]);

  // In per cent of the reel, not in points: a line of the reel can be a fraction of a point shorter than `height`.
  const roll = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(-100 * offset.get()) / REEL.length}%` }],
  }));
  return (
    <View style={[styles.window, { height }]}>
      {/* Makes the window as wide as the digit. A reel is as wide as its widest one: "1" would stand between gaps. */}
      <StyledText {...text} style={styles.measure}>
        {value}
      </StyledText>
      <Animated.View style={[styles.reel, roll]}>
        <StyledText center {...text}>
          {REEL.join('\n')}
        </StyledText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  measure: { opacity: 0 },
  reel: { position: 'absolute', top: 0, left: -10, right: -10 },
});
