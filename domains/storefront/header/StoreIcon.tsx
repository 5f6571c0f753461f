import { Path, Svg } from 'react-native-svg';
import { colors } from '@/shared/theme/colors';
import { StoresEnum } from '@/state/customer/types';

interface Drawing {
  viewBox: string;
  path: string;
  /** The first value is for the tab in front, the second for the other tab. */
  strokeWidth: [number, number];
}

const DRAWINGS: Record<StoresEnum, Drawing> = {
  // A phone
  [StoresEnum.ONLINE]: {
    viewBox: '0 0 16 24',
    path: 'M3.5 1h9A2.5 2.5 0 0 1 15 3.5v17a2.5 2.5 0 0 1-2.5 2.5h-9A2.5 2.5 0 0 1 1 20.5v-17A2.5 2.5 0 0 1 3.5 1zm0 1.4a1.1 1.1 0 0 0-1.1 1.1v17c0 .6.5 1.1 1.1 1.1h9c.6 0 1.1-.5 1.1-1.1v-17c0-.6-.5-1.1-1.1-1.1zM6.2 18.6h3.6v1.2H6.2z',
    strokeWidth: [0.5, 0.1],
  },
  // A shop with an awning, a door and a window
  [StoresEnum.INSTORE]: {
    viewBox: '0 0 29 24',
    path: 'M5 1h19l3.5 7v1.2a3 3 0 0 1-1.7 2.7V23H3.2V11.9a3 3 0 0 1-1.7-2.7V8zm.9 1.4L3.3 7.6h22.4l-2.6-5.2zM2.9 9a1.8 1.8 0 0 0 3.9.2V9zm5.3 0v.2a2 2 0 0 0 4 0V9zm5.4 0v.2a2 2 0 0 0 4 0V9zm5.4 0v.2a2 2 0 0 0 4 0V9zm5.4 0',
    strokeWidth: [0.25, 0.05],
  },
};

interface StoreIconProps {
  store: StoresEnum;
  isInFront: boolean;
  testID?: string;
}

export function StoreIcon({ store, isInFront, testID }: StoreIconProps) {
  const { viewBox, path, strokeWidth } = DRAWINGS[store];
  const { slate } = colors;
  return (
    <Svg viewBox={viewBox} width={24} height={24} role="presentation" testID={testID}>
      <Path
        d={path}
        fill={slate}
        fillRule="evenodd"
        stroke={slate}
        strokeWidth={strokeWidth[isInFront ? 0 : 1]}
      />
    </Svg>
  );
}
