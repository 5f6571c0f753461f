import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector, retailerPurchaseUnlockProductSelector } from '../products/selectors';
import { unlockActiveSelector } from '../unlock/selectors';
import { isRCAMissingSelector } from './selectors';

/** Whether the customer has to sign the credit agreement before buying. Without a fee they never have to. */
export function isRCASignRequiredSelector(state: RootState): boolean {
  if (unlockActiveSelector(state) || !isRCAMissingSelector(state)) return false;
  return productTransactionFeeSelector(state, retailerPurchaseUnlockProductSelector(state)) !== 0;
}
