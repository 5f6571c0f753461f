import type { ReactElement } from 'react';

/** Only browsers need this: a phone keeps the size of what is out of sight. */
export const DrawnInSight = ({ children }: { children: ReactElement }) => children;
