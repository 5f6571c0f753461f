import { LinearGradient } from 'expo-linear-gradient';
import styled, { useTheme } from 'styled-components/native';
import { AbsoluteFillStyle } from './styleFragments';

interface GradientBackgroundProps {
  /** The colour at the left edge. It fades to white towards the right. */
  color: string;
}

/** Fills a card. Give it first, so that the card's content lies above it. */
export function GradientBackground({ color }: GradientBackgroundProps) {
  const { colors } = useTheme();
  return <Background colors={[color, colors.white]} start={LEFT} end={BEYOND_RIGHT} />;
}

const LEFT = { x: 0, y: 0 };
// The gradient ends beyond the card, so the colour hasn't quite faded at the right edge.
const BEYOND_RIGHT = { x: 1.6, y: 0 };

const Background = styled(LinearGradient)`
  ${AbsoluteFillStyle}
  border-radius: 12px;
`;
