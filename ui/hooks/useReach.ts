import { useRef } from 'react';
import type { HostInstance, ViewStyle } from 'react-native';

/** Keeps taps away from a view that isn't reachable. For screen readers the view has to set `aria-hidden` itself. */
export function useReach(isReachable: boolean) {
  const view = useRef<HostInstance>(null);
  const style: ViewStyle = { pointerEvents: isReachable ? 'auto' : 'none' };
  return { view, style };
}
