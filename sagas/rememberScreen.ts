import { navigationRef } from '@/shared/navigation/navigation';

const screenInFront = () => navigationRef.current?.getCurrentRoute()?.key;

/** Tells later whether the customer is still where they are now: nobody is led away from another screen. */
export function rememberScreen() {
  const screen = screenInFront();
  return () => screenInFront() === screen;
}
