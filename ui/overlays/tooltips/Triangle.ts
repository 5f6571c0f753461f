import { View } from 'react-native';
import styled from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';

export const TriangleDirection = { up: 0, down: 1, right: 2, left: 3 } as const;
export type TriangleDirection = (typeof TriangleDirection)[keyof typeof TriangleDirection];

interface TriangleProps {
  direction: TriangleDirection;
  /** The length of the base, in points. */
  width: number;
  /** From the base to the tip, in points. */
  height: number;
  color?: ColorName;
  colorMode?: ColorMode;
}

/** The triangle is one coloured border, the base. The transparent borders at its sides taper it. */
const borders = {
  [TriangleDirection.up]: { base: 'bottom', sides: ['left', 'right'] },
  [TriangleDirection.down]: { base: 'top', sides: ['left', 'right'] },
  [TriangleDirection.left]: { base: 'right', sides: ['top', 'bottom'] },
  [TriangleDirection.right]: { base: 'left', sides: ['top', 'bottom'] },
} as const;

export const Triangle = styled(View)<TriangleProps>`
  width: 0;
  height: 0;
  border-style: solid;
  ${({ direction, width }) =>
    borders[direction].sides.map(
      (side) => `border-${side}-width: ${width / 2}px; border-${side}-color: transparent;`,
    )}
  ${({ theme, direction, height, color = 'slate', colorMode }) => {
    const { base } = borders[direction];
    const value = getColorValue({ theme, color, colorMode });
    return `border-${base}-width: ${height}px; border-${base}-color: ${value};`;
  }}
`;
