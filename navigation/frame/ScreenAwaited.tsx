import { useEffect, useState } from 'react';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';

/** How long a screen may load before the loading indicator shows, in milliseconds. Most screens need less. */
const PATIENCE = 400;

/** Stands in for a screen that is still loading. */
export function ScreenAwaited() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <LoadingIndicator fullscreen colorMode="light" />;
}
