import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';

/** While this screen is in front the app's loading overlay shows as long as its customer has to wait, and no longer. */
export function useLoadingOverlay(isWaiting: boolean) {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isShown = useSelector(globalLoaderSelector);

  // Others switch it too, each at the end of a step of theirs.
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
