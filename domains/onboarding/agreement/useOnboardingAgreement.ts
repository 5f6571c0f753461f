import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { fetchAgreement } from '@/state/spend/agreements/actions';
import { rcaAgreementSelector } from '@/state/spend/agreements/selectors';
import type { RequiredAgreement } from '@/state/spend/agreements/types';

/** The downloaded agreement, and whether the customer can read it: only then can it be signed. */
export function useOnboardingAgreement({ agreementType, url }: RequiredAgreement) {
  const dispatch = useDispatch();
  const path = useSelector(rcaAgreementSelector);
  const download = useRequestSelector(fetchAgreement.loadingKey);
  const [shownPath, setShownPath] = useState<string | null>(null);

  return {
    isOnScreen: path !== null && path === shownPath,
    document: {
      path,
      hasFailed: download?.status === 'ERROR',
      onView: (isReadable: boolean) => setShownPath(isReadable ? path : null),
      onRefresh: () => {
        setShownPath(null);
        dispatch(fetchAgreement.start({ agreementType, url }));
      },
    },
  };
}
