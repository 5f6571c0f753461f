import { StyleSheet } from 'react-native';
import { Circle, G, Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';

/** A picture of a bank and a phone, with the link between them open or closed. It fills its parent. */
export const LinkPicture = ({ isLinked = false }: { isLinked?: boolean }) => (
  <Svg width="100%" height="100%" style={StyleSheet.absoluteFill} viewBox="-6 0 240 150" role="presentation">
    <Circle cx={114} cy={75} r={72} fill={colors.paleGreen} />
    <Path
      d={isLinked ? 'M84 113h76' : 'M93.5 113h57'}
      stroke={isLinked ? colors.varboGreen : colors.mossGreen}
      strokeWidth={6}
      strokeLinecap="round"
      strokeDasharray={isLinked ? undefined : '1 13'}
    />
    <G fill={colors.forestGreen}>
      <Path d="M48 34 14 54v8h68v-8z" strokeLinejoin="round" />
      <Rect x={20} y={68} width={10} height={34} rx={2} />
      <Rect x={43} y={68} width={10} height={34} rx={2} />
      <Rect x={66} y={68} width={10} height={34} rx={2} />
      <Rect x={12} y={108} width={72} height={10} rx={3} />
    </G>
    <Circle cx={48} cy={51} r={4} fill={colors.white} />
    <Rect x={160} y={26} width={56} height={98} rx={12} fill={colors.forestGreen} />
    <Rect x={166} y={34} width={44} height={78} rx={6} fill={colors.white} />
    <G fill={colors.mossGreen}>
      <Rect x={173} y={44} width={30} height={6} rx={3} />
      <Rect x={173} y={56} width={20} height={6} rx={3} />
    </G>
    <Circle cx={188} cy={86} r={14} fill={isLinked ? colors.varboGreen : colors.lightGrey} />
    {isLinked && (
      <Path
        d="m181 86 5 5 9-10"
        fill="none"
        stroke={colors.white}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Svg>
);
