import { createContext } from 'react';

export const TabBarHeight = createContext(0);
