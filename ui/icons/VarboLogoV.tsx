import { Path, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

/** The brand's mark, a letter V. */
export const VarboLogoV = ({ color, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 24 36" fill={color} stroke={color} strokeWidth={3} strokeLinejoin="round">
    <Path d="M1.5 1.5h5L12 23l5.5-21.5h5l-8 33h-5z" />
  </Svg>
);
