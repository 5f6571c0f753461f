import { type ReactNode, useId } from 'react';
import { Circle, ClipPath, Defs, G, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

interface RoundFlagProps extends DrawingProps {
  children: ReactNode;
}

/** Cuts a flag to a circle. */
export function RoundFlag({ color: _, children, ...svg }: RoundFlagProps) {
  // Unique, because a browser would take the circle of the same flag on a covered screen, where it doesn't work.
  const circle = useId();
  return (
    <Svg {...svg} viewBox="0 0 24 24">
      <Defs>
        <ClipPath id={circle}>
          <Circle cx={12} cy={12} r={12} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${circle})`}>{children}</G>
    </Svg>
  );
}
