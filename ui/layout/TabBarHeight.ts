import { createContext } from 'react';

/** How much of a tab's page the tab bar covers at the bottom, in points. */
export const TabBarHeight = createContext(0);
