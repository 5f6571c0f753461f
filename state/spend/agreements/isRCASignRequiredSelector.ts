import { CountryCode } from '@/shared/domain/country';
import { appCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector, retailerPurchaseUnlockProductSelector } from '../products/selectors';
import { unlockActiveSelector } from '../unlock/selectors';
import { hasSignedAnyRcaSelector } from './selectors';

/** Whether the credit agreement has to be signed before buying with a fee. In the US each purchase has one of its own. */
export function isRCASignRequiredSelector(state: RootState): boolean {
  if (unlockActiveSelector(state) || appCountrySelector(state) === CountryCode.US) return false;
  const fee = productTransactionFeeSelector(state, retailerPurchaseUnlockProductSelector(state));
  return fee !== 0 && !hasSignedAnyRcaSelector(state);
}
