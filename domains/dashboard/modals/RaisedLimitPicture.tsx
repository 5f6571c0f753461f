import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';

const CONFETTI = [
  { x: 26, y: 44, turn: 24, color: colors.amber.light },
  { x: 52, y: 16, turn: -32, color: colors.brightBlue },
  { x: 94, y: 4, turn: 12, color: colors.purple.dark },
  { x: 140, y: 10, turn: 48, color: colors.amber.light },
  { x: 178, y: 30, turn: -18, color: colors.emeraldGreen },
  { x: 194, y: 66, turn: 36, color: colors.purple.dark },
  { x: 10, y: 82, turn: -44, color: colors.emeraldGreen },
];

/** A dial that has gone up, under confetti. */
export const RaisedLimitPicture = () => (
  <Svg width={208} height={150} viewBox="0 0 208 150" role="presentation">
    <Circle cx={104} cy={88} r={62} fill={colors.paleGreen} />
    <G fill="none" strokeWidth={14} strokeLinecap="round">
      <Path d="M50 116a56 56 0 1 1 108 0" stroke={colors.mossGreen} strokeOpacity={0.45} />
      <Path d="M50 116a56 56 0 0 1 91.4-56.5" stroke={colors.varboGreen} />
    </G>
    <Path d="M98 98 134 66l-24 42z" fill={colors.forestGreen} strokeLinejoin="round" />
    <Circle cx={104} cy={102} r={10} fill={colors.forestGreen} />
    <Circle cx={104} cy={102} r={4} fill={colors.white} />
    {CONFETTI.map(({ x, y, turn, color }) => (
      <Rect
        key={x}
        x={x}
        y={y}
        width={7}
        height={12}
        rx={2}
        fill={color}
        transform={`rotate(${turn} ${x} ${y})`}
      />
    ))}
  </Svg>
);
