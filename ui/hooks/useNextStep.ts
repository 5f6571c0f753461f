import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/platform/screenReader';

/**
 * Gives a ref for the part of the screen where a step begins. Keyboard and screen reader are brought there at first and
 * whenever `step` changes, since what had the focus has gone or does something else.
 */
export function useNextStep(step?: unknown, options?: FocusOptions) {
  const area = useRef<HostInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step moves the focus.
  useEffect(() => readFrom(area.current, options), [step]);
  return area;
}
