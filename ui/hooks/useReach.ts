import { useRef } from 'react';
import type { HostInstance, ViewStyle } from 'react-native';

/** A phone's screen reader goes by `aria-hidden`, its taps by this style. */
export function useReach(isReachable: boolean) {
  const view = useRef<HostInstance>(null);
  const style: ViewStyle = { pointerEvents: isReachable ? 'auto' : 'none' };
  return { view, style };
}
