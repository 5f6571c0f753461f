import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { useRequestState } from '@/shared/store/useRequestState';
import { appCountrySelector } from '@/state/app/selectors';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { customerPlanSelector } from '@/state/customer/selectors';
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
  const plan = useRequestState(fetchCustomerPlan.loadingKey);
  const isPlanKnown = useSelector(customerPlanSelector) !== undefined;
  const hasSignedRca = useRequestState(fetchHasSignedAnyRca.loadingKey);
  const rcaVersion = useRequestState(fetchLatestRCAAgreementVersion.loadingKey);
  const loanVersion = useRequestState(fetchLatestLoanAgreementVersion.loadingKey);
  const isUS = useSelector(appCountrySelector) === CountryCode.US;

  const records = isVarboAnywhere || isNewECJ ? [spend] : [spend, retailer];
  const toSign = isUS ? [loanVersion] : [hasSignedRca, rcaVersion];
  // The plan says how a price is split into payments. Outside the US the products say so too, unless they can't be
  // fetched: then two that are made from the spend record and the plan stand in for them.
  const split = isUS || (!isPlanKnown && products.error) ? [plan] : [];
  const needed = unlockActive ? records : [...records, ...toSign, ...split];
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
