import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { afterFrame } from '@/shared/device/afterFrame';
import { CountryCode } from '@/shared/domain/country';
import { appCountrySelector } from '@/state/app/selectors';
import { fetchHasSignedAnyRca, fetchLatestRCAAgreementVersion } from './actions';
import { isRCASignRequiredSelector } from './isRCASignRequiredSelector';
import { hasSignedAnyRcaSelector } from './selectors';

/** Fetches and tells whether the customer has to sign the credit agreement before buying. */
export function useRCA() {
  const dispatch = useDispatch();
  const country = useSelector(appCountrySelector);

  useEffect(() => {
    if (!country || country === CountryCode.US) return;
    return afterFrame(() => {
      dispatch(fetchHasSignedAnyRca.start());
      dispatch(fetchLatestRCAAgreementVersion.start());
    });
  }, [dispatch, country]);

  return {
    hasSignedAnyRca: useSelector(hasSignedAnyRcaSelector),
    isRCASignRequired: useSelector(isRCASignRequiredSelector),
  };
}
