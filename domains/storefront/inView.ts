import { useIsFocused } from '@react-navigation/native';
import { createContext, useContext } from 'react';

/** Whether this part of a screen has its place in view: it isn't scrolled away, and its tab is in front. */
export const InView = createContext(true);

/** Whether this part is in view and its screen is in front. Sheets and dialogs may still lie over it. */
export function useIsInView() {
  const isFocused = useIsFocused();
  return useContext(InView) && isFocused;
}
