import { Circle, Path, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

/** The mark of the card's network. */
export const Mastercard = ({ color: _, ...svg }: DrawingProps) => (
  <Svg {...svg} viewBox="0 0 48 30">
    <Circle cx={15} cy={15} r={15} fill="#EB001B" />
    <Circle cx={33} cy={15} r={15} fill="#F79E1B" />
    <Path fill="#FF5F00" d="M24 3a15 15 0 0 1 0 24 15 15 0 0 1 0-24Z" />
  </Svg>
);
