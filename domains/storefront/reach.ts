import type { ViewStyle } from 'react-native';

// A phone's screen reader goes by `aria-hidden`.

export const reachableWhen = (_isReachable: boolean) => undefined;
export const layerStyle = (isReachable: boolean): ViewStyle => ({
  pointerEvents: isReachable ? 'auto' : 'none',
});
