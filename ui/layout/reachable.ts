import type { ViewProps } from 'react-native';

/** Props for a view that may be out of reach: then no finger, keyboard or screen reader gets to what is in it. */
export const reachable = (isReachable: boolean): ViewProps => ({
  'aria-hidden': !isReachable,
  pointerEvents: isReachable ? 'auto' : 'none',
});
