import { useEffect, useState } from 'react';

const DOUBLE_TAP = 400;

/** False for a moment after each step. The second tap of a double tap was meant for what stood there before. */
export function useSettled(step: number) {
  const [settledStep, setSettledStep] = useState(step);
  useEffect(() => {
    const timer = setTimeout(() => setSettledStep(step), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, [step]);
  return settledStep === step;
}
