import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** Draws its children only after the first frame, so that the top of the screen doesn't wait for them. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue && children;
}
