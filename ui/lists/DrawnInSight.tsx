import type { ReactElement } from 'react';

/** A phone keeps the size of what is out of sight. */
export const DrawnInSight = ({ children }: { children: ReactElement }) => children;
