import { memo, type ReactNode } from 'react';

interface StillProps {
  isStill: boolean;
  children: ReactNode;
}

/** While `isStill`, the children stay as they were last drawn, whatever new props they are given. */
export const Still = memo(
  ({ children }: StillProps) => children,
  (_before, { isStill }) => isStill,
);
