import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { APP_COLORS, GRADIENTS } from '@/shared/theme/legacyPalette';
import { Box } from '../layout/Box';

interface LoadingPlaceholderProps extends Omit<ComponentProps<typeof Box>, 'width' | 'height' | 'children'> {
  height?: number;
  /** Without it the block takes the free room of its row. */
  width?: number;
  circle?: boolean;
  borderRadius?: number;
  /** Takes the free room of its row even if a width is given. */
  expanded?: boolean;
}

/** Stands in for what is still loading: a grey block with a glare that sweeps over it. */
export function LoadingPlaceholder({
  height,
  width,
  circle = false,
  borderRadius = 0,
  expanded = false,
  ...row
}: LoadingPlaceholderProps) {
  const corners = borderRadius || (circle ? width : 0);
  const ownWidth = expanded ? undefined : width;
  const isMotionReduced = useReducedMotion();
  return (
    <Box horizontal m="m" {...row}>
      <Container style={[{ height, width: ownWidth, borderRadius: corners }, !ownWidth && { flex: 1 }]}>
        {!isMotionReduced && (
          <Glare style={[{ height }, SWEEP]}>
            <GlareGradient colors={GRADIENTS.gray} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
          </Glare>
        )}
      </Container>
    </Box>
  );
}

/** Shared by all placeholders: in a browser, each new animation makes the whole page recalculate its styles. */
const SWEEP = {
  animationName: css.keyframes({
    from: { transform: [{ translateX: '-150%' }] },
    to: { transform: [{ translateX: '150%' }] },
  }),
  animationDuration: 1500,
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
} as const;

const Container = styled(View)`
  background-color: ${APP_COLORS.gray4};
  opacity: 0.7;
  overflow: hidden;
`;

const Glare = styled(Animated.View)`
  position: absolute;
  width: 67%;
  opacity: 0.7;
`;

const GlareGradient = styled(LinearGradient)`
  width: 100%;
  flex: 1;
`;
