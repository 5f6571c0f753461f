import type { ViewStyle } from 'react-native';

export const clipped: ViewStyle = { overflow: 'hidden' };
export const moving: ViewStyle = {};
