import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchApplicantId } from '@/state/idv/actions';

/** Fetches what the capture SDK needs. After the first answer `isLoading` stays false, even during later requests. */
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
