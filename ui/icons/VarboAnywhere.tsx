import { Circle, G, Path, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';
import type { DrawingProps } from './Glyph';

/** Takes the place of a retailer's logo where the card works at any retailer. */
export const VarboAnywhere = ({ color: _, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 48 48">
    <Circle cx={24} cy={24} r={24} fill={colors.forestGreen} />
    <G fill={colors.varboGreen} stroke={colors.varboGreen} strokeWidth={2} strokeLinejoin="round">
      <Path d="M15.5 12h3.7L24 29.5 28.8 12h3.7L26 36h-4z" />
    </G>
  </Svg>
);
