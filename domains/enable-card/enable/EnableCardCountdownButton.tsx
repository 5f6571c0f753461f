import { useIsFocused } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  cancelAnimation,
  Easing,
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { colors } from '@/shared/theme/colors';
import { Button } from '@/ui/controls/Button';
import { useIsCovered } from '@/ui/overlays/Beneath';
import { countdownMessages as messages } from './messages';

interface EnableCardCountdownButtonProps {
  onPress: () => void;
  unlockInProgress: boolean;
  cardUnlocked: boolean;
  cardUnlockError: boolean;
  tracking: ComponentProps<typeof Button>['tracking'];
}

/** How long the customer has before the button presses itself, in milliseconds. */
export const ANIMATION_LENGTH = 10_000;

/**
 * Enables the card when it is pressed, or by itself when the countdown ends. It only counts down while its screen is in
 * front. Once the card is enabled, a press opens the shop.
 */
export function EnableCardCountdownButton({
  onPress,
  unlockInProgress,
  cardUnlocked,
  cardUnlockError,
  tracking,
}: EnableCardCountdownButtonProps) {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();
  const [buttonAlreadyTapped, setTapped] = useState(false);
  const isOver = buttonAlreadyTapped || unlockInProgress || cardUnlocked || cardUnlockError;
  const isCounting = isFocused && !isCovered && !isOver;

  const press = () => {
    setTapped(true);
    onPress();
  };
  const pressItself = useEffectEvent(press);

  const progress = useSharedValue(0);
  const filled = useAnimatedStyle(() => ({ width: `${100 * progress.get()}%` }));

  useEffect(() => {
    if (!isCounting) return;
    progress.set(0);
    progress.set(withTiming(1, COUNTDOWN));
    const timer = setTimeout(() => pressItself(), ANIMATION_LENGTH);
    return () => {
      clearTimeout(timer);
      cancelAnimation(progress);
    };
  }, [isCounting, progress]);

  return (
    <View style={styles.bar} testID="button-bg">
      {!cardUnlocked && !cardUnlockError && (
        <Animated.View style={[styles.filler, filled]} testID="count-down-filler" />
      )}
      <Button
        variant="text"
        title={cardUnlocked ? messages.goToStore : messages.enableCard}
        onPress={press}
        activity={unlockInProgress}
        disabled={unlockInProgress}
        tracking={tracking}
        testID="enable-card-countdown-button"
      />
    </View>
  );
}

// The bar tells how much time is left, so it moves even where the device reduces motion.
const COUNTDOWN = {
  duration: ANIMATION_LENGTH,
  easing: Easing.linear,
  reduceMotion: ReduceMotion.Never,
};

const styles = StyleSheet.create({
  // The border keeps the shape of a button once the white filler covers the rest.
  bar: {
    borderWidth: 2,
    borderColor: colors.varboGreen,
    borderRadius: 25,
    overflow: 'hidden',
    backgroundColor: colors.varboGreen,
  },
  filler: { position: 'absolute', top: 0, bottom: 0, right: 0, backgroundColor: colors.white },
});
