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
    path: 'M4.7 1h19.6l4 5.6a5.1 4.2 0 0 1-2.5 3.6V23H3.2V10.2A5.1 4.2 0 0 1 .7 6.6zm.5 1.6-2.9 4a3.5 2.6 0 0 0 7.1 0l1.2-4zm6.6 0-.8 4a3.5 2.6 0 0 0 7 0l-.8-4zm6.6 0 1.2 4a3.5 2.6 0 0 0 7.1 0l-2.9-4zM4.8 10.7v10.7h19.4V10.7a5.1 4.2 0 0 1-5.4-1.9 5.1 4.2 0 0 1-8.6 0 5.1 4.2 0 0 1-5.4 1.9zM7.2 13h6.6v5.6H7.2zm1.6 1.6V17h3.4v-2.4zm7.4-1.6h5.6v8.4h-5.6zm1.6 1.6v6.8h2.4v-6.8z',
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
