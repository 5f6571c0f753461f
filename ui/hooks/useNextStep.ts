import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/platform/screenReader';

/**
 * Gives the ref of a part in which a step begins, at first and whenever `step` changes. What had the focus has gone, or
 * does something else now: whoever goes by the keyboard or a screen reader goes on from there.
 */
export function useNextStep(step?: unknown, options?: FocusOptions) {
  const area = useRef<HostInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the step is what moves it.
  useEffect(() => readFrom(area.current, options), [step]);
  return area;
}
