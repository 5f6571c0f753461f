import { Platform } from 'react-native';
import { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { IOSScreenBox } from './dashboardBoxes';

interface BackdropProps {
  balanceLayout: number;
  scrollY: SharedValue<number>;
}

/** Turns the area behind the status bar white while a list covers the balance card. */
export function Backdrop({ balanceLayout, scrollY }: BackdropProps) {
  const { top } = useSafeAreaInsets();
  const fade = useAnimatedStyle(() => {
    const start = balanceLayout / 3;
    const end = Math.max(start + 1, balanceLayout - top);
    return { opacity: interpolate(scrollY.get(), [start, end], [0, 1], 'clamp') };
  });
  return (
    <AnimatedBox style={fade}>
      {Platform.OS === 'ios' ? <IOSScreenBox /> : <Box colorMode="light" height={top} />}
    </AnimatedBox>
  );
}
