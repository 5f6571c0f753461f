import { createContext } from 'react';

/** How much the bar with the tabs covers, below a page in one of them. */
export const TabBarHeight = createContext(0);
