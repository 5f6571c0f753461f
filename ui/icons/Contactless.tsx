import { Path, Rect, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';

/** The sign on payment terminals that take contactless payments. */
export const Contactless = () => (
  <Svg
    width={58}
    height={35}
    viewBox="0 0 116 70"
    fill="none"
    stroke={colors.darkGrey}
    strokeWidth={4}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Rect x={2} y={2} width={112} height={66} rx={33} />
    <Path d="M58 26a18 18 0 0 1 0 18M67 21a28 28 0 0 1 0 28M76 16a38 38 0 0 1 0 38M85 11a48 48 0 0 1 0 48" />
    <Path d="M32 22h10a4 4 0 0 1 4 4v18a4 4 0 0 1-4 4H32M18 24l14-4M18 46l14 4M24 35h14" />
  </Svg>
);
