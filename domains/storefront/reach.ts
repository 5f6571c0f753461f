import type { ViewStyle } from 'react-native';

// Phones go by what screen readers are told, and by where taps get through.

export const reachableWhen = (_isReachable: boolean) => undefined;
export const fadingLayer: ViewStyle = {};
