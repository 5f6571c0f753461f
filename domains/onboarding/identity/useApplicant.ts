import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchApplicantId } from '@/state/idv/actions';

/** Asks for what a capture starts with. The page waits for that once: later requests are those of other pages. */
export function useApplicant() {
  const dispatch = useDispatch();
  const { success, error } = useRequestState(fetchApplicantId.loadingKey);
  const [hasWaited, setHasWaited] = useState(false);
  if (!hasWaited && (success || error)) setHasWaited(true);

  useEffect(() => {
    dispatch(fetchApplicantId.start());
  }, [dispatch]);

  return { isLoading: !hasWaited };
}
