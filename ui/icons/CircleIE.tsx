import { Rect } from 'react-native-svg';
import type { DrawingProps } from './Glyph';
import { RoundFlag } from './RoundFlag';

/** The flag of Ireland. */
export const CircleIE = (props: DrawingProps) => (
  <RoundFlag {...props}>
    <Rect width={24} height={24} fill="#FFFFFF" />
    <Rect width={8} height={24} fill="#169B62" />
    <Rect x={16} width={8} height={24} fill="#FF883E" />
  </RoundFlag>
);
