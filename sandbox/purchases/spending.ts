import type { CustomerSpend, SpendFee } from '../../shared/domain/customerRecords.ts';
import type { ProductCode } from '../../shared/domain/purchase.ts';
import type { PurchaseProduct, PurchaseProducts } from '../../state/spend/products/types.ts';
import { COUNTRIES } from '../countries.ts';
import type { Customer, Unlock } from '../customers/customer.ts';
import { LOAN_NAMES, planOf } from '../customers/plans.ts';
import { type Pennies, sum, toMajor } from '../money.ts';
import { findShop } from '../retailers/catalogue.ts';
import type { Shop } from '../retailers/createShop.ts';
import { logoOf } from '../retailers/describeShop.ts';
import type { Time } from '../time.ts';
import { isMissed, isPaidInOne, owing } from './purchase.ts';

/** The smallest purchase that can be paid over time. */
export const SMALLEST_LOAN: Pennies = 1_000;

export const availableToSpend = ({ creditLimit, purchases }: Customer): Pennies =>
  Math.max(0, creditLimit - sum(purchases.map(owing)));

/** Customers who have missed a payment can only pay at once. After missing a second one they can't buy anything. */
export function obstacleTo(
  product: ProductCode,
  customer: Customer,
  now: Time,
): 'overdue-payments' | 'insufficient-credit' | undefined {
  const isLoan = !isPaidInOne(product);
  const missed = customer.purchases.flatMap(({ instalments }) =>
    instalments.filter((each) => isMissed(each, now)),
  );
  if (missed.length > (isLoan ? 0 : 1)) return 'overdue-payments';
  if (isLoan && availableToSpend(customer) < SMALLEST_LOAN) return 'insufficient-credit';
}

/** The fees for a purchase at this shop, or at any shop if none is given. Paying at once is free. */
export function feesOf({ plan }: Customer, product: ProductCode, shop?: Shop): Shop['fees'] {
  if (isPaidInOne(product)) return { online: 0, instore: 0 };
  const { purchaseFee } = planOf(plan);
  return shop?.fees ?? { online: purchaseFee, instore: purchaseFee };
}

/** The fee for a purchase with this unlock, at this shop. */
export const feeOf = (customer: Customer, { product, channel }: Unlock, shop?: Shop): Pennies =>
  feesOf(customer, product, shop)[channel === 'ONLINE' ? 'online' : 'instore'];

/** The percentage of a purchase that customers earn as rewards. A shop's own percentage is added to it. */
export const EARN_RATE = 2;

/** What the customer may spend now: anywhere, or at the shop that is asked about. */
export function describeSpend(
  customer: Customer,
  now: Time,
  origin: string,
  retailerId?: number,
): CustomerSpend {
  const { unlock, debitCard } = customer;
  const canPayNow = !obstacleTo('payInOne', customer, now);
  const canPayLater = !obstacleTo('payIn4Over6w25dwn', customer, now);
  return {
    currency: COUNTRIES[customer.country].currency,
    availableToSpend: toMajor(availableToSpend(customer)),
    hasActivePaymentCard: debitCard !== undefined,
    inStoreAvailable: customer.inStoreAvailable,
    varboNowAvailable: canPayNow,
    isCardDelinkedDueToStolenOrBlacklisted: customer.cardDelinked,
    showAvailableToSpendOnStorefront: !customer.limitHidden,
    idvRequired: customer.identity.required,
    ignoreTransactionFee: false,
    rewardsPercentageEarnRate: EARN_RATE,
    rewardsEarnRate: {
      rewardsPercentEarnRateNonAffiliate: 0.5,
      rewardsPercentEarnRateAffiliateOnline: EARN_RATE,
      rewardsPercentEarnRateAffiliateInStore: EARN_RATE,
    },
    fees: describeFees(customer, findShop(retailerId)),
    purchaseTypes: {
      allowed: [
        ...(canPayNow ? [{ type: 'PAY_IN_1' as const }] : []),
        ...(canPayLater ? [{ type: 'PAY_IN_4' as const }] : []),
      ],
    },
    // Both describe the same unlock, whichever shop is asked about. Only `activePurchaseUnlock` names its shop.
    unlock: unlock && describeUnlock(unlock),
    activePurchaseUnlock: unlock && describeActiveUnlock(unlock, origin),
  };
}

function describeFees(customer: Customer, shop?: Shop): SpendFee[] {
  const [loan = 'payIn4Over6w25dwn'] = planOf(customer.plan).loans;
  return (['payInOne', loan] as const).flatMap((product): SpendFee[] => {
    const { online, instore } = feesOf(customer, product, shop);
    const purchaseType = isPaidInOne(product) ? 'VARBO_NOW' : 'BNPL';
    return [
      { applicable: true, purchaseType, purchaseUnlockChannel: 'ONLINE', amount: toMajor(online) },
      { applicable: true, purchaseType, purchaseUnlockChannel: 'INSTORE', amount: toMajor(instore) },
    ];
  });
}

const describeUnlock = ({ retailerId, channel, product, withRewards }: Unlock) => ({
  currentlyActive: true,
  withRewards,
  withVarboNow: isPaidInOne(product),
  loanProductCode: isPaidInOne(product) ? undefined : product,
  purchaseUnlockChannel: channel,
  purchaseUnlockType: retailerId ? ('RETAILER' as const) : ('ANYWHERE' as const),
});

function describeActiveUnlock(unlock: Unlock, origin: string) {
  const shop = findShop(unlock.retailerId);
  return {
    ...describeUnlock(unlock),
    expiryTime: unlock.expiresAt,
    retailerId: unlock.retailerId,
    departmentId: unlock.departmentId,
    companyName: shop?.name,
    companyLogo: shop && logoOf(shop, origin),
  };
}

/** The ways to pay at a shop, or anywhere. */
export function describeProducts(customer: Customer, now: Time, shop?: Shop): PurchaseProducts {
  const { loans, down } = planOf(customer.plan);
  const offered = loans.filter((code) => code !== 'payIn4Over3m25dwn' || !shop || shop.payOver3Months);
  const describe = (code: ProductCode): PurchaseProduct => {
    const reason = obstacleTo(code, customer, now);
    const { online, instore } = feesOf(customer, code, shop);
    return {
      code,
      name: LOAN_NAMES[code] ?? 'Pay now',
      fees: { online: toMajor(online), instore: toMajor(instore) },
      status: reason ? { allowed: false, reason } : { allowed: true },
    };
  };
  return {
    debits: [describe('payInOne')],
    loans: offered.map((code) => ({ ...describe(code), downPayment: down })),
  };
}
