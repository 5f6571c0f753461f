import { createContext } from 'react';

/** How high the tab bar below a screen is: 0 for a screen that reaches down to the device's lower edge. */
export const TabBarHeight = createContext(0);
