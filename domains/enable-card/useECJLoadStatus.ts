import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { useRequestState } from '@/shared/store/useRequestState';
import { appCountrySelector } from '@/state/app/selectors';
import { fetchCustomerSpend } from '@/state/customer/actions';
import {
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
} from '@/state/spend/agreements/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';

interface Journey {
  isVarboAnywhere?: boolean;
  /** The card is enabled: no agreement is needed any more. */
  unlockActive: boolean;
  /** The older flow also waits for the shop's record. */
  isNewECJ?: boolean;
}

/** The state of the requests that a purchase needs. Those that ended before the screen opened don't count. */
export function useECJLoadStatus({ isVarboAnywhere, unlockActive, isNewECJ }: Journey) {
  const spend = useRequestState(fetchCustomerSpend.loadingKey);
  const retailer = useRequestState(fetchRetailer.loadingKey);
  const products = useRequestState(fetchPurchaseProducts.loadingKey);
  const hasSignedRca = useRequestState(fetchHasSignedAnyRca.loadingKey);
  const rcaVersion = useRequestState(fetchLatestRCAAgreementVersion.loadingKey);
  const loanVersion = useRequestState(fetchLatestLoanAgreementVersion.loadingKey);
  const isUS = useSelector(appCountrySelector) === CountryCode.US;

  const records = isVarboAnywhere || isNewECJ ? [spend] : [spend, retailer];
  const toSign = isUS ? [loanVersion] : [hasSignedRca, rcaVersion];
  const needed = unlockActive ? records : [...records, ...toSign];
  // Until the request ends, there are only two provisional products, made from the spend record.
  const areProductsKnown = products.success || products.error;

  const isLoaded = areProductsKnown && needed.every(({ success }) => success);
  const [hasLoadedFirstTime, setLoadedFirstTime] = useState(false);
  if (isLoaded && !hasLoadedFirstTime) setLoadedFirstTime(true);

  return {
    hasLoadedFirstTime,
    success: hasLoadedFirstTime,
    loading: [...needed, products].some(({ loading }) => loading),
    error: needed.some(({ error }) => error),
  };
}
