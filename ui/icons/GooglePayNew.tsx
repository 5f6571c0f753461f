import { Path, Rect, Svg, Text } from 'react-native-svg';
import { FONT_CIRCULAR_MEDIUM } from '../text/fonts';

export const GooglePayNew = () => (
  <Svg width={60} height={40} viewBox="0 0 75 50" fill="none" strokeWidth={3.4}>
    <Rect x={1} y={8} width={73} height={34} rx={17} fill="#FFFFFF" stroke="#5F6368" strokeWidth={1.5} />
    <Path d="M28.3 20.300A7 7 0 0 0 17.2 21.6" stroke="#EA4335" />
    <Path d="M17.2 21.600a7 7 0 0 0 0 6.8" stroke="#FBBC04" />
    <Path d="M17.2 28.400a7 7 0 0 0 10.6 1.7" stroke="#34A853" />
    <Path d="M27.8 30.100A7 7 0 0 0 30 25h-6.7" stroke="#4285F4" />
    <Text x={35} y={31} fontSize={17} fontFamily={FONT_CIRCULAR_MEDIUM} fill="#3C4043">
      Pay
    </Text>
  </Svg>
);
