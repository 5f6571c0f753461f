import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/platform/screenReader';

/**
 * Returns a ref for the part of the screen where a step begins. At first and whenever `step` changes, the screen
 * reader moves there, and in browsers the keyboard's focus: the control that had it may be gone or do something else.
 * While `step` is false, they stay where they are.
 */
export function useNextStep(step: unknown = true, options?: FocusOptions) {
  const area = useRef<HostInstance>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step moves the focus.
  useEffect(() => (step ? readFrom(area.current, options) : undefined), [step]);
  return area;
}
