import { useState } from 'react';
import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { useRequestState } from '@/shared/store/useRequestState';
import { appCountrySelector } from '@/state/app/selectors';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { customerPlanSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import {
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
} from '@/state/spend/agreements/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { findWaysToPay } from '@/state/spend/products/selectors';
import { fetchRetailer } from '@/state/spend/retailer/actions';

interface Journey {
  isVarboAnywhere?: boolean;
  /** The card is enabled: no agreement is needed any more. */
  unlockActive: boolean;
  /** The older flow also waits for the shop's record. */
  isNewECJ?: boolean;
}

/**
 * Whether the offered products split a price in the same way as the plan. The products that stand in for missing ones
 * can't tell, since they are made from the plan.
 */
function isPlanConfirmedSelector({ customer: { customerPlan }, spend: { purchaseProducts } }: RootState) {
  if (!customerPlan || !purchaseProducts) return false;
  const { over6Weeks } = findWaysToPay(purchaseProducts.loans);
  return !over6Weeks || over6Weeks.downPayment === customerPlan.firstInstalmentFraction;
}

/** The state of the requests that a purchase needs. Those that ended before the screen opened don't count. */
export function useECJLoadStatus({ isVarboAnywhere, unlockActive, isNewECJ }: Journey) {
  const spend = useRequestState(fetchCustomerSpend.loadingKey);
  const retailer = useRequestState(fetchRetailer.loadingKey);
  const products = useRequestState(fetchPurchaseProducts.loadingKey);
  const plan = useRequestState(fetchCustomerPlan.loadingKey);
  const isPlanKnown = useSelector(customerPlanSelector) !== undefined;
  const isPlanConfirmed = useSelector(isPlanConfirmedSelector);
  const hasSignedRca = useRequestState(fetchHasSignedAnyRca.loadingKey);
  const rcaVersion = useRequestState(fetchLatestRCAAgreementVersion.loadingKey);
  const loanVersion = useRequestState(fetchLatestLoanAgreementVersion.loadingKey);
  const isUS = useSelector(appCountrySelector) === CountryCode.US;

  const [hasLoadedFirstTime, setLoadedFirstTime] = useState(false);
  const records = isVarboAnywhere || isNewECJ ? [spend] : [spend, retailer];
  const toSign = isUS ? [loanVersion] : [hasSignedRca, rcaVersion];
  // The plan says how a price is split into payments. Outside the US the products say so too, unless they can't be
  // fetched: then two that are made from the spend record and the plan stand in for them. In the US the latest plan is
  // fetched for each purchase. If that fails, the known one will do, but only if the products confirm it. Otherwise the
  // customer could read "25%" and pay a half.
  const willKnownDo = isPlanConfirmed && (hasLoadedFirstTime || (plan.error && !products.error));
  const isPlanAwaited = isUS ? !willKnownDo : !isPlanKnown && products.error;
  const needed = unlockActive ? records : [...records, ...toSign, ...(isPlanAwaited ? [plan] : [])];
  const areProductsKnown = products.success || products.error;

  const isLoaded = areProductsKnown && needed.every(({ success }) => success);
  if (isLoaded && !hasLoadedFirstTime) setLoadedFirstTime(true);

  // Nobody can choose a way to pay while the screen still shows the split of an outdated plan.
  const isOutdated = isUS && needed.includes(plan) && plan.loading;
  return {
    hasLoadedFirstTime,
    success: hasLoadedFirstTime && !isOutdated,
    loading: [...needed, products].some(({ loading }) => loading),
    error: needed.some(({ error }) => error),
  };
}
