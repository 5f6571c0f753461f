import { Path, Rect } from 'react-native-svg';
import type { DrawingProps } from './Glyph';
import { RoundFlag } from './RoundFlag';

/** The flag of the United Kingdom. */
export const CircleGB = (props: DrawingProps) => (
  <RoundFlag {...props}>
    <Rect width={24} height={24} fill="#012169" />
    <Path d="M0 0l24 24M24 0 0 24" stroke="#FFFFFF" strokeWidth={5} />
    <Path d="M0 0l24 24M24 0 0 24" stroke="#C8102E" strokeWidth={2} />
    <Path d="M12 0v24M0 12h24" stroke="#FFFFFF" strokeWidth={7} />
    <Path d="M12 0v24M0 12h24" stroke="#C8102E" strokeWidth={4} />
  </RoundFlag>
);
