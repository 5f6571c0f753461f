import { useDispatch } from 'react-redux';
import { useECJLoadStatus } from '@/domains/enable-card/useECJLoadStatus';
import { useLoadECJData } from '@/domains/enable-card/useLoadECJData';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import {
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
  setLoanAgreementAccepted,
} from '@/state/spend/agreements/actions';

export interface Place {
  isVarboAnywhere: boolean;
  retailerId?: number;
  departmentId?: number;
}

/** What the back end says about the purchase, the customer and what is to be signed. */
export function usePurchaseData({ isVarboAnywhere, retailerId, departmentId }: Place, unlockActive: boolean) {
  const dispatch = useDispatch();
  const { countryCode } = useCountry();
  const { loadECJData } = useLoadECJData(isVarboAnywhere, retailerId, departmentId);
  const { hasLoadedFirstTime, loading, error } = useECJLoadStatus({ isVarboAnywhere, unlockActive });

  const loadAgreements = () => {
    if (countryCode === CountryCode.US) {
      dispatch(fetchLatestLoanAgreementVersion.start());
      // It may be another one than the customer has agreed to.
      dispatch(setLoanAgreementAccepted(false));
    } else {
      dispatch(fetchHasSignedAnyRca.start());
      dispatch(fetchLatestRCAAgreementVersion.start());
    }
  };
  const load = () => {
    loadECJData();
    // At first the store may still tell of an unlock that has ended.
    if (!hasLoadedFirstTime || !unlockActive) loadAgreements();
  };
  return { load, hasLoaded: hasLoadedFirstTime, isAsking: loading, hasFailed: error };
}
