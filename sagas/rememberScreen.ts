import { navigationRef } from '@/shared/navigation/navigation';

const screenInFront = () => navigationRef.current?.getCurrentRoute()?.key;

/**
 * Remembers the screen in front. The returned function tells whether the customer is still there, so that a late answer
 * doesn't lead them away from another screen.
 */
export function rememberScreen() {
  const screen = screenInFront();
  return () => screenInFront() === screen;
}
