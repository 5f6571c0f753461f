import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { Dimensions, View } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Box } from '../layout/Box';
import { APP_COLORS, GRADIENTS } from '../theme/legacyPalette';

interface LoadingPlaceholderProps extends Omit<ComponentProps<typeof Box>, 'width' | 'height' | 'children'> {
  height?: number;
  /** Without it the block is only seen when `expanded`. */
  width?: number;
  circle?: boolean;
  borderRadius?: number;
  /** Takes the free room of its row. */
  expanded?: boolean;
}

/** Stands in for what is still loading: a grey block with a glare that sweeps over it. */
export function LoadingPlaceholder({
  height,
  width = 0,
  circle = false,
  borderRadius = 0,
  expanded = false,
  ...row
}: LoadingPlaceholderProps) {
  const corners = borderRadius || (circle ? width : 0);
  return (
    <Box horizontal mh="m" mv="m" {...row}>
      <Container style={[{ height, width, borderRadius: corners }, expanded && { flex: 1 }]}>
        <Glare style={[{ height, width: expanded ? '75%' : width / 1.5 }, sweepOver(width || WINDOW_WIDTH)]}>
          <GlareGradient colors={GRADIENTS.gray} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
        </Glare>
      </Container>
    </Box>
  );
}

const WINDOW_WIDTH = Dimensions.get('window').width;

const sweepOver = (distance: number): CSSAnimationProperties => ({
  animationName: {
    from: { transform: [{ translateX: -distance }] },
    to: { transform: [{ translateX: distance }] },
  },
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
});

const Container = styled(View)`
  background-color: ${APP_COLORS.gray4};
  opacity: 0.7;
  overflow: hidden;
`;

const Glare = styled(Animated.View)`
  position: absolute;
  opacity: 0.7;
`;

const GlareGradient = styled(LinearGradient)`
  width: 100%;
  flex: 1;
`;
