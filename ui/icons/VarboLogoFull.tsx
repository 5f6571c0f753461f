import { Circle, Path, Svg } from 'react-native-svg';
import type { DrawingProps } from './Glyph';

/** The logo that spells out the brand's name. */
export const VarboLogoFull = ({ color, ...svg }: DrawingProps) => (
  <Svg
    {...svg}
    viewBox="0 0 79 33"
    fill="none"
    stroke={color}
    strokeWidth={4}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M3 15.5 8 26.5 13 15.5" />
    <Circle cx={22.5} cy={21} r={5.5} />
    <Path d="M28 15.5v11M35 26.5v-5.5a5.5 5.5 0 0 1 5.5-5.5M46.5 5v21.5" />
    <Circle cx={52} cy={21} r={5.5} />
    <Circle cx={69} cy={21} r={5.5} />
  </Svg>
);
