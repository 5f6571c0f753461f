import { Circle, ClipPath, Defs, G, Rect, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

/** The flag of Ireland. */
export const CircleIE = ({ color: _, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 24 24">
    <Defs>
      <ClipPath id="circle-ie">
        <Circle cx={12} cy={12} r={12} />
      </ClipPath>
    </Defs>
    <G clipPath="url(#circle-ie)">
      <Rect width={24} height={24} fill="#FFFFFF" />
      <Rect width={8} height={24} fill="#169B62" />
      <Rect x={16} width={8} height={24} fill="#FF883E" />
    </G>
  </Svg>
);
