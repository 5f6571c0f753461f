import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { windowOnContent } from '../layout/windowOnContent';
import { StyledText, type StyledTextProps } from './StyledText';

export interface SlotTextProps extends Pick<StyledTextProps, 'type' | 'color' | 'colorMode'> {
  /** How much a larger text size of the device may enlarge the digits. */
  maxFontSizeMultiplier?: number;
}

interface AnimatedSlotProps extends SlotTextProps {
  /** The digit that shows. */
  value: number;
  /** Of the way there, in milliseconds. */
  duration: number;
  /** Of its window, in points: that of one digit. */
  height: number;
}

/** From top to bottom, laid out once, however often it rolls. */
const REEL = [9, 8, 7, 6, 5, 4, 3, 2, 1, 0];

/** One reel of a slot machine. */
export function AnimatedSlot({ value, duration, height, ...text }: AnimatedSlotProps) {
  const target = REEL.indexOf(value);
  const offset = useSharedValue(duration === 0 ? target : 0);

  useEffect(() => {
    offset.set(duration === 0 ? target : withTiming(target, { duration, easing: Easing.bounce }));
  }, [offset, target, duration]);

  // In shares of the reel: its lines can be a fraction of a point lower than the one that was measured.
  const roll = useAnimatedStyle(() => ({
    transform: [{ translateY: `${(-100 * offset.get()) / REEL.length}%` }],
  }));
  return (
    <View style={[windowOnContent, { height }]}>
      <Animated.View style={roll}>
        <StyledText center {...text}>
          {REEL.join('\n')}
        </StyledText>
      </Animated.View>
    </View>
  );
}
