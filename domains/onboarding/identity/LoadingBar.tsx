import { type ComponentProps, useEffect, useState } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';

interface LoadingBarProps extends ComponentProps<typeof Box> {
  /** How long it takes to fill the rest of the bar, in milliseconds. */
  duration: number;
}

/** Fills from left to right. */
export function LoadingBar({ duration, ...box }: LoadingBarProps) {
  const { colors } = useTheme();
  const [width, setWidth] = useState(0);
  const progress = useSharedValue(0);

  useEffect(() => {
    progress.set(withTiming(1, { duration, easing: Easing.linear }));
  }, [progress, duration]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: width * progress.get() }] }));
  return (
    <Box
      horizontal
      height={12}
      borderWidth={0.5}
      borderColor={colors.darkGrey}
      borderRadius={30}
      overflow="hidden"
      aria-hidden
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      {...box}
    >
      <AnimatedBox
        position="absolute"
        top={0}
        bottom={0}
        right="100%"
        width="110%"
        borderRadius={30}
        backgroundColor={colors.green.dark}
        style={place}
      />
    </Box>
  );
}
