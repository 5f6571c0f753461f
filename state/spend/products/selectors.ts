import { createSelector } from '@reduxjs/toolkit';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { ProductCode, PurchaseType, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import {
  calculateTransactionFee,
  customerFirstInstalmentFractionSelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { currentPurchaseUnlockChannelSelector } from '../unlock/selectors';
import type { PurchaseProduct } from './types';

/** What the customer may pay with. Until products were fetched, two are made of the spend record and its fees. */
export const customerAvailablePurchaseProductsSelector = createSelector(
  [
    (state: RootState) => state.spend.purchaseProducts,
    customerSpendSelector,
    customerFirstInstalmentFractionSelector,
  ],
  (products, customerSpend, firstInstalmentFraction): PurchaseProduct[] => {
    if (!customerSpend) return [];
    if (products) return [...products.debits, ...products.loans];
    return customerSpend.fees === null ? [] : legacyProducts(customerSpend, firstInstalmentFraction);
  },
);

function legacyProducts(
  { fees, varboNowAvailable, availableToSpend = 0 }: CustomerSpend,
  downPayment: CustomerPlan['firstInstalmentFraction'],
): PurchaseProduct[] {
  const feesOf = (type: PurchaseType) => ({
    instore: calculateTransactionFee(fees, type, PurchaseUnlockChannel.INSTORE),
    online: calculateTransactionFee(fees, type, PurchaseUnlockChannel.ONLINE),
  });
  return [
    {
      code: ProductCode.PAY_IN_1_LEGACY,
      name: 'Pay now',
      fees: feesOf(PurchaseType.VARBO_NOW),
      status: { allowed: Boolean(varboNowAvailable) },
    },
    {
      code: ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY,
      name: 'Pay in 4',
      fees: feesOf(PurchaseType.BNPL),
      status: { allowed: availableToSpend > 0 },
      downPayment,
    },
  ];
}

export function getPurchaseProduct(products: PurchaseProduct[], code: ProductCode): PurchaseProduct | null {
  return products.findLast((product) => product.code === code) ?? null;
}

/** The product of the open unlock. */
export function unlockedProductSelector(state: RootState): PurchaseProduct | null {
  const unlock = customerSpendSelector(state)?.unlock;
  if (!unlock) return null;
  const legacyCode = unlock.withVarboNow
    ? ProductCode.PAY_IN_1_LEGACY
    : ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY;
  return getPurchaseProduct(
    customerAvailablePurchaseProductsSelector(state),
    unlock.loanProductCode || legacyCode,
  );
}

export const retailerPurchaseUnlockProductSelector = (state: RootState) =>
  unlockedProductSelector(state) ?? state.spend.purchaseUnlockProduct;

export function productTransactionFeeSelector(state: RootState, product?: PurchaseProduct | null): number {
  if (!product?.fees) return 0;
  const isInStore = currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE;
  return isInStore ? product.fees.instore : product.fees.online;
}
