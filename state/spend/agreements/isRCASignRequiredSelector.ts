import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector, retailerPurchaseUnlockProductSelector } from '../products/selectors';
import { unlockActiveSelector } from '../unlock/selectors';
import { isRCAMissingSelector } from './selectors';

/** Whether the credit agreement has to be signed before buying with a fee. */
export function isRCASignRequiredSelector(state: RootState): boolean {
  if (unlockActiveSelector(state) || !isRCAMissingSelector(state)) return false;
  return productTransactionFeeSelector(state, retailerPurchaseUnlockProductSelector(state)) !== 0;
}
