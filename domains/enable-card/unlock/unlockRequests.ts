import type { ProductCode, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { PurchaseUnlockMethod } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { stringGen } from '@/shared/domain/text';
import type { RootState } from '@/state/rootState';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import { retailerPurchaseUnlockProductSelector } from '@/state/spend/products/selectors';
import { currentRetailerSelector, retailerSelector } from '@/state/spend/retailer/selectors';
import {
  retailerPurchaseUnlockMethodSelector,
  retailerVarboNowSelector,
  rewardEnabledSelector,
} from '@/state/spend/unlock/selectors';
import type { AnywhereUnlockRequest, RetailerUnlockRequest } from '@/state/spend/unlock/types';

interface Given {
  purchaseUnlockChannel: PurchaseUnlockChannel;
  signatures: AgreementSignature[];
}

const REFERENCE_LENGTH = 32;

function loanProductCodeOf(state: RootState): ProductCode | undefined {
  const isLoan = retailerPurchaseUnlockMethodSelector(state) === PurchaseUnlockMethod.BNPL;
  return isLoan ? retailerPurchaseUnlockProductSelector(state)?.code : undefined;
}

/** Makes the request to enable the card at one shop, with what the customer has chosen. */
export const makeRetailerUnlock = (
  state: RootState,
  retailerId: Retailer['id'],
  { purchaseUnlockChannel, signatures }: Given,
): RetailerUnlockRequest => ({
  rewardEnabled: rewardEnabledSelector(state),
  reference: stringGen(REFERENCE_LENGTH),
  retailerId,
  departmentId: currentRetailerSelector(state)?.departmentId,
  retailerName: retailerSelector(state)?.companyName ?? currentRetailerSelector(state)?.companyName ?? '',
  varboNow: retailerVarboNowSelector(state),
  purchaseUnlockChannel,
  loanProductCode: loanProductCodeOf(state),
  signatures,
});

/** Makes the request to enable the card for one purchase at any shop. */
export const makeAnywhereUnlock = (
  state: RootState,
  { purchaseUnlockChannel, signatures }: Given,
): AnywhereUnlockRequest => ({
  rewardEnabled: rewardEnabledSelector(state),
  reference: stringGen(REFERENCE_LENGTH),
  unlockAnywhere: true,
  varboNow: retailerVarboNowSelector(state),
  unlockType: purchaseUnlockChannel,
  purchaseUnlockChannel,
  signatures,
  loanProductCode: loanProductCodeOf(state),
});
