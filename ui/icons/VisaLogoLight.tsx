import { Path, Rect, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

/** The network's name on a light card. */
export const VisaLogoLight = ({ color: _, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 48 32">
    <Rect x={0.5} y={0.5} width={47} height={31} rx={4} fill="#FFFFFF" stroke="#E4E4E4" />
    <Path
      d="M9 11l3.5 10L18 11M22 11l-2 10M32 12c-2-1.3-5.5-1-5.5 1.3 0 2.2 4.5 2 4.5 4.7 0 2.7-4 3-6.5 1.500M33.5 21 39 11l2 10M35.5 18h4.8"
      fill="none"
      stroke="#1A1F71"
      strokeWidth={2.6}
      strokeLinejoin="round"
    />
  </Svg>
);
