import { useEffect } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { HeaderBar } from '@/ui/headers/HeaderBar';
import { Icon } from '@/ui/icons/Icon';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

/** The logo above a passcode. It shrinks as the screen opens. */
export function PasscodeHeader() {
  const shrinking = useSharedValue(0);
  const logoStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: 10 * (1 - shrinking.get()) }, { scale: 1 - 0.4 * shrinking.get() }],
  }));
  useEffect(() => {
    shrinking.set(withTiming(1, { duration: 300, easing: Easing.ease }));
  }, [shrinking]);
  return (
    <HeaderBar>
      <AnimatedBox style={logoStyle} accessible role="img" aria-label="Varbo logo" testID="nav-header-logo">
        <Icon name="VarboLogoV" color="green" colorMode="dark" size={64} />
      </AnimatedBox>
    </HeaderBar>
  );
}
