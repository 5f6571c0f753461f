import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { appCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import { fetchHasSignedAnyRca, fetchLatestRCAAgreementVersion } from '@/state/spend/agreements/actions';
import { hasSignedAnyRcaSelector } from '@/state/spend/agreements/selectors';
import {
  productTransactionFeeSelector,
  retailerPurchaseUnlockProductSelector,
} from '@/state/spend/products/selectors';

/** Of the product that the purchase is paid with, or will be. */
const feeSelector = (state: RootState) =>
  productTransactionFeeSelector(state, retailerPurchaseUnlockProductSelector(state));

/** Whether the customer has to sign the credit agreement before buying. In the US each purchase has one of its own. */
export function useRCA() {
  const dispatch = useDispatch();
  const country = useSelector(appCountrySelector);
  const fee = useSelector(feeSelector);
  const hasSignedAnyRca = useSelector(hasSignedAnyRcaSelector);

  useEffect(() => {
    if (!country || country === CountryCode.US) return;
    dispatch(fetchHasSignedAnyRca.start());
    dispatch(fetchLatestRCAAgreementVersion.start());
  }, [dispatch, country]);

  return {
    hasSignedAnyRca,
    isRCASignRequired: country !== CountryCode.US && fee !== 0 && !hasSignedAnyRca,
  };
}
