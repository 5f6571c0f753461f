import { createSelector } from '@reduxjs/toolkit';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { ProductCode, PurchaseType, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import {
  calculateTransactionFee,
  customerPlanSelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { currentPurchaseUnlockChannelSelector, unlockActiveSelector } from '../unlock/selectors';
import type { PurchaseProduct } from './types';

/**
 * The products for paying. Until they have been fetched, two stand-ins are made from the spend record and the plan. The
 * one that is paid in parts is missing without the plan, since nobody knows then how much it takes at once.
 */
export const customerAvailablePurchaseProductsSelector = createSelector(
  [(state: RootState) => state.spend.purchaseProducts, customerSpendSelector, customerPlanSelector],
  (products, customerSpend, plan): PurchaseProduct[] => {
    if (!customerSpend) return [];
    if (products) return [...products.debits, ...products.loans];
    return customerSpend.fees === null ? [] : legacyProducts(customerSpend, plan);
  },
);

function legacyProducts(
  { fees, varboNowAvailable, availableToSpend = 0 }: CustomerSpend,
  plan?: CustomerPlan,
): PurchaseProduct[] {
  const feesOf = (type: PurchaseType) => ({
    instore: calculateTransactionFee(fees, type, PurchaseUnlockChannel.INSTORE),
    online: calculateTransactionFee(fees, type, PurchaseUnlockChannel.ONLINE),
  });
  const payNow = {
    code: ProductCode.PAY_IN_1_LEGACY,
    name: 'Pay now',
    fees: feesOf(PurchaseType.VARBO_NOW),
    status: { allowed: Boolean(varboNowAvailable) },
  };
  const payInFour = {
    code: ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY,
    name: 'Pay in 4',
    fees: feesOf(PurchaseType.BNPL),
    status: { allowed: availableToSpend > 0 },
    downPayment: plan?.firstInstalmentFraction,
  };
  return plan ? [payNow, payInFour] : [payNow];
}

export function getPurchaseProduct(products: PurchaseProduct[], code: ProductCode): PurchaseProduct | null {
  return products.findLast((product) => product.code === code) ?? null;
}

/** The codes that stand for each way to pay. Of those that are offered, the first one counts. */
const CODES: Record<'payNow' | 'over6Weeks' | 'over3Months', ProductCode[]> = {
  payNow: [ProductCode.PAY_IN_1, ProductCode.PAY_IN_1_LEGACY],
  over6Weeks: [
    ProductCode.PAY_IN_4_OVER_6_WEEKS_25_DOWN,
    ProductCode.PAY_IN_4_OVER_6_WEEKS_50_DOWN,
    ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY,
  ],
  over3Months: [ProductCode.PAY_IN_4_OVER_3_MONTHS_25_DOWN],
};

const firstOf = (products: PurchaseProduct[], codes: ProductCode[]) =>
  codes.map((code) => getPurchaseProduct(products, code)).find((product) => product !== null) ?? null;

/** The product for each way to pay, or null where that way isn't among the products. */
export const findWaysToPay = (products: PurchaseProduct[]) => ({
  payNow: firstOf(products, CODES.payNow),
  over6Weeks: firstOf(products, CODES.over6Weeks),
  over3Months: firstOf(products, CODES.over3Months),
});

/** The product with which the card is enabled, if it is. */
export function unlockedProductSelector(state: RootState): PurchaseProduct | null {
  const unlock = customerSpendSelector(state)?.unlock;
  if (!unlock) return null;
  const products = customerAvailablePurchaseProductsSelector(state);
  const { loanProductCode, withVarboNow } = unlock;
  if (loanProductCode) {
    const product = getPurchaseProduct(products, loanProductCode);
    if (product || loanProductCode === ProductCode.PAY_IN_4_OVER_3_MONTHS_25_DOWN) return product;
    // Until products are fetched, a single one stands in for every loan over six weeks.
    return getPurchaseProduct(products, ProductCode.PAY_IN_4_OVER_6_WEEKS_LEGACY);
  }
  const { payNow, over6Weeks } = findWaysToPay(products);
  return withVarboNow ? payNow : over6Weeks;
}

/** The share of the price that is paid at once. Customers read "25%" if a loan doesn't say. */
const shareAtOnce = ({ downPayment = 0.25 }: PurchaseProduct) => downPayment;

/** The customer's choice, at the fee that is offered now: it may have changed since the customer chose. */
export function chosenProductSelector(state: RootState): PurchaseProduct | null {
  const chosen = state.spend.purchaseUnlockProduct;
  const codes = Object.values(CODES).find((each) => chosen && each.includes(chosen.code)) ?? [];
  const offer = firstOf(customerAvailablePurchaseProductsSelector(state), codes);
  if (!chosen || !offer) return chosen;
  // Who chose to pay a quarter at once hasn't agreed to pay a half. The back end refuses the quarter if it is gone.
  return codes === CODES.payNow || shareAtOnce(offer) === shareAtOnce(chosen) ? offer : chosen;
}

/** The way to pay that the customer has chosen or, once the card is enabled, the one that it was enabled with. */
export const retailerPurchaseUnlockProductSelector = (state: RootState) =>
  unlockActiveSelector(state) ? unlockedProductSelector(state) : chosenProductSelector(state);

/** Whether the customer can go on with the way to pay that they have chosen. */
export function isChoiceOfferedSelector(state: RootState): boolean {
  const chosen = retailerPurchaseUnlockProductSelector(state);
  const products = customerAvailablePurchaseProductsSelector(state);
  return products.some((product) => product === chosen && product.status.allowed);
}

export function productTransactionFeeSelector(state: RootState, product?: PurchaseProduct | null): number {
  if (!product?.fees) return 0;
  const isInStore = currentPurchaseUnlockChannelSelector(state) === PurchaseUnlockChannel.INSTORE;
  return (isInStore ? product.fees.instore : product.fees.online) ?? 0;
}
