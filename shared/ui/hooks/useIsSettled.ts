import { useEffect, useState } from 'react';

/** In milliseconds. */
const DOUBLE_TAP = 300;

/** Whether a tap is meant for this step. Just after the last one it may be the second half of a double tap there. */
export function useIsSettled<Step>(step: Step): boolean {
  const [settledStep, setSettledStep] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return settledStep === step;
}
