import { useEffect, useState } from 'react';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';

/** In milliseconds. Most screens are there before. */
const PATIENCE = 400;

/** Stands in for a screen that takes its time to load. */
export function ScreenAwaited() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingIndicator fullscreen colorMode="light" />;
}
