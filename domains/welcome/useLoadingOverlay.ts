import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';

/** Shows the app's loading overlay exactly while `isWaiting`, as long as this screen is in front. */
export function useLoadingOverlay(isWaiting: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isShown = useSelector(globalLoaderSelector);

  // Other operations also switch the overlay on and off: then it is set again to what this screen needs.
  useEffect(() => {
    if (isFocused && isShown !== isWaiting) dispatch(globalLoaderRequest(isWaiting));
  }, [dispatch, isFocused, isShown, isWaiting]);

  useEffect(() => {
    if (!isFocused) return;
    return () => {
      dispatch(globalLoaderRequest(false));
    };
  }, [dispatch, isFocused]);
}
