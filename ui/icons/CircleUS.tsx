import { Path, Rect } from 'react-native-svg';
import type { DrawingProps } from './Glyph';
import { RoundFlag } from './RoundFlag';

/** The flag of the United States. */
export const CircleUS = (props: DrawingProps) => (
  <RoundFlag {...props}>
    <Rect width={24} height={24} fill="#FFFFFF" />
    <Path
      d="M0 .92h24M0 4.62h24M0 8.31h24M0 12h24M0 15.69h24M0 19.38h24M0 23.08h24"
      stroke="#B22234"
      strokeWidth={1.85}
    />
    <Rect width={12} height={12.92} fill="#3C3B6E" />
    <Path
      d="M4.5 4.500h.01M8.5 4.500h.01M2.5 7h.01M6.5 7h.01M10.5 7h.01M4.5 9.500h.01M8.5 9.500h.01M6.5 2.300h.01M10.5 2.300h.01"
      stroke="#FFFFFF"
      strokeWidth={1.3}
      strokeLinecap="round"
    />
  </RoundFlag>
);
