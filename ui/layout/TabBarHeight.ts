import { createContext } from 'react';

/** The height of the tab bar, in points. */
export const TabBarHeight = createContext(0);
