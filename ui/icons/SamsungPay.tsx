import { Path, Rect, Svg, Text } from 'react-native-svg';
import { FONT_CIRCULAR_BLACK, FONT_CIRCULAR_BOOK } from '../text/fonts';

export const SamsungPay = () => (
  <Svg width={124} height={29} viewBox="0 0 156 36">
    <Rect width={156} height={36} rx={6} fill="#1B1B1F" />
    <Text x={12} y={24} fontSize={15} fontFamily={FONT_CIRCULAR_BLACK} fill="#FFFFFF">
      SAMSUNG
    </Text>
    <Text x={97} y={24} fontSize={16} fontFamily={FONT_CIRCULAR_BOOK} fill="#FFFFFF">
      Pay
    </Text>
    <Path d="m136 12 6 6-6 6" fill="none" stroke="#FFFFFF" strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
