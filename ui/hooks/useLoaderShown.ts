import { useIsFocused } from '@react-navigation/native';
import { useDeferredValue, useEffect, useState } from 'react';
import { afterSlide } from '@/shared/device/afterSlide';

/**
 * Whether a screen shows its loader: while `isLoading` and, if the answer leads on to another page, until that page has
 * come. Otherwise the finished form would come back for a moment.
 */
export function useLoaderShown(isLoading: boolean): boolean {
  const isFocused = useIsFocused();
  // Ends one render later than `isLoading`: by then, a screen that leads on is no longer in front.
  const wasLoading = useDeferredValue(isLoading);
  const isBusy = isLoading || wasLoading;
  const [isShown, setShown] = useState(isBusy);
  if (isFocused && isShown !== isBusy) setShown(isBusy);

  // Whoever swipes back finds the form, not the loader.
  useEffect(() => {
    if (!isFocused) return afterSlide(() => setShown(false));
  }, [isFocused]);
  return isShown;
}
