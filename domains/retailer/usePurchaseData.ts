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

/** Loads what the back end knows about the purchase, the customer and the agreements that are to be signed. */
export function usePurchaseData({ isVarboAnywhere, retailerId, departmentId }: Place, unlockActive: boolean) {
  const dispatch = useDispatch();
  const { countryCode } = useCountry();
  const { loadECJData } = useLoadECJData(isVarboAnywhere, retailerId, departmentId);
  const { hasLoadedFirstTime, success, loading, error } = useECJLoadStatus({ isVarboAnywhere, unlockActive });

  const loadAgreements = () => {
    if (countryCode === CountryCode.US) {
      dispatch(fetchLatestLoanAgreementVersion.start());
      // The customer may have agreed to an earlier version, so they have to agree again.
      dispatch(setLoanAgreementAccepted(false));
    } else {
      dispatch(fetchHasSignedAnyRca.start());
      dispatch(fetchLatestRCAAgreementVersion.start());
    }
  };
  const load = () => {
    loadECJData();
    // An enabled card needs no agreements. But before the first answer, `unlockActive` may be about an earlier unlock.
    if (!hasLoadedFirstTime || !unlockActive) loadAgreements();
  };
  return { load, hasLoaded: success, isAsking: loading, hasFailed: error };
}
