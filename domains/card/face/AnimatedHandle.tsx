import { useEffect } from 'react';
import Animated, { useAnimatedProps, useSharedValue, withTiming } from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

interface AnimatedHandleProps {
  width: number;
  height: number;
  direction: 'up' | 'down';
  /** How long the chevron takes to turn over, in milliseconds. */
  animationDuration: number;
}

const AnimatedPath = Animated.createAnimatedComponent(Path);

/** A chevron that turns over when its direction changes. The element around it takes the taps. */
export function AnimatedHandle({ width, height, direction, animationDuration }: AnimatedHandleProps) {
  const { colors } = useTheme();
  const target = direction === 'down' ? 1 : 0;
  const progress = useSharedValue(target);

  useEffect(() => {
    progress.set(withTiming(target, { duration: animationDuration }));
  }, [progress, target, animationDuration]);

  const chevron = useAnimatedProps(() => {
    const apex = LINE + 2 * height * progress.get();
    return { d: `M0 ${height + LINE}L${width / 2} ${apex}L${width} ${height + LINE}` };
  });

  return (
    <Svg width={width} height={2 * (height + LINE)}>
      <AnimatedPath animatedProps={chevron} stroke={colors.emeraldGreen} strokeWidth={LINE} fill="none" />
    </Svg>
  );
}

const LINE = 3;
