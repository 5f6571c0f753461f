import type { ViewStyle } from 'react-native';

/** Only browsers need this: on a phone a row snaps by its `snapToInterval`. */
export const snapPoint: ViewStyle = {};
