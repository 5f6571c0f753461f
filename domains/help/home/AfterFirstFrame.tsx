import { type ReactNode, startTransition, useEffect, useState } from 'react';

/** What a customer sees first doesn't wait for the rest of the screen. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue && children;
}
