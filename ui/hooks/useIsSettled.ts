import { useEffect, useState } from 'react';

/** In milliseconds. */
const DOUBLE_TAP = 500;

/**
 * Whether a tap is meant for this step. Right after the step has changed, a tap may still be the second half of a
 * double tap on the step before. Taps on the first step count at once, unless it `slidesIn` under the finger.
 */
export function useIsSettled<Step>(step: Step, slidesIn = false): boolean {
  const [settledStep, setSettledStep] = useState(slidesIn ? undefined : step);
  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP);
    return () => {
      clearTimeout(timer);
      // A step that comes back at once slides in under the finger too.
      if (slidesIn) setSettledStep(undefined);
    };
  }, [step, slidesIn]);
  return settledStep === step;
}
