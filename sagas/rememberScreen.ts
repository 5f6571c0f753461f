import { navigationRef } from '@/shared/navigation/navigation';

const screenInFront = () => navigationRef.current?.getCurrentRoute()?.key;

/** Gives a function that tells whether the customer is still on this screen: nobody is led away from another one. */
export function rememberScreen() {
  const screen = screenInFront();
  return () => screenInFront() === screen;
}
