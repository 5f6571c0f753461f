import type { ViewStyle } from 'react-native';

/** On a phone a row snaps by its interval. */
export const snapPoint: ViewStyle = {};
