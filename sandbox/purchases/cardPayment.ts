import type { DeclineReason } from '../../shared/domain/purchase.ts';
import { COUNTRIES } from '../countries.ts';
import type { Customer, Decline, Unlock } from '../customers/customer.ts';
import { type Pennies, toPennies } from '../money.ts';
import { findShop } from '../retailers/catalogue.ts';
import type { Time } from '../time.ts';
import { buy, isPaidInOne, type Purchase } from './purchase.ts';
import { availableToSpend, EARN_RATE, feeOf, obstacleTo, SMALLEST_LOAN } from './spending.ts';

export interface CardPayment {
  amount: Pennies;
  retailerId?: number;
  retailerName?: string;
}

/** Charges the Varbo card at a shop's till. This adds a purchase or a decline to the customer's record. */
export function payWithCard(customer: Customer, payment: CardPayment, now: Time): Customer {
  const { unlock } = customer;
  const reason = reasonToDecline(customer, payment, now);
  if (reason || !unlock) return decline(customer, payment, reason ?? 'MDR0009', now);
  const credit = unlock.withRewards ? Math.min(customer.rewardPoints, payment.amount) : 0;
  const purchase = buy({
    ...numbered(customer),
    ...termsOf(customer, unlock, payment),
    credit,
    madeAt: now,
    collectedSince: unlock.autoBilling ? now : undefined,
  });
  return {
    ...customer,
    purchases: [...customer.purchases, purchase],
    rewardPoints: customer.rewardPoints - credit + rewardsFor(unlock, payment.amount - credit),
    unlock: undefined,
  };
}

/** The next purchase's ids. */
export function numbered({ id, purchases }: Customer): Pick<Purchase, 'id' | 'ledgerId'> {
  const number = String(id * 1000 + purchases.length + 1);
  return { id: number, ledgerId: `L${number}` };
}

function termsOf(customer: Customer, unlock: Unlock, { amount, ...place }: CardPayment) {
  const shop = findShop(place.retailerId);
  return {
    retailerId: shop?.id,
    retailerName: shop?.name ?? place.retailerName,
    amount,
    fee: feeOf(customer, unlock, shop),
    currency: COUNTRIES[customer.country].currency,
    product: unlock.product,
  };
}

function reasonToDecline(customer: Customer, payment: CardPayment, now: Time): DeclineReason | undefined {
  const { unlock, debitCard } = customer;
  const isLoan = unlock && !isPaidInOne(unlock.product);
  if (!unlock) return 'MDR0009';
  if (unlock.retailerId && unlock.retailerId !== payment.retailerId) return 'MDR0011';
  if (!debitCard) return 'MDR0003';
  if (debitCard.bank === 'refuses') return 'MDR0012';
  if (obstacleTo(unlock.product, customer, now) === 'overdue-payments') return 'MDR0017';
  if (isLoan && payment.amount < SMALLEST_LOAN) return 'MDR0006';
  if (isLoan && payment.amount > availableToSpend(customer)) return 'MDR0005';
}

function decline(customer: Customer, payment: CardPayment, reason: DeclineReason, now: Time): Customer {
  const { amount, retailerId, retailerName = '' } = payment;
  const declined: Decline = {
    id: `D${customer.id * 1000 + customer.declines.length + 1}`,
    amount,
    retailerName: findShop(retailerId)?.name ?? retailerName,
    reason,
    at: now,
  };
  return { ...customer, declines: [...customer.declines, declined] };
}

/** The reward points for a purchase, each worth a penny. Only paying at once earns any. */
function rewardsFor({ product, retailerId, channel }: Unlock, paid: Pennies): number {
  if (!isPaidInOne(product)) return 0;
  const offer = findShop(retailerId)?.rewards?.[channel === 'ONLINE' ? 'online' : 'instore'];
  if (offer?.type === 'AMOUNT') return toPennies(offer.amount);
  return Math.floor((paid * (EARN_RATE + (offer?.amount ?? 0))) / 100);
}
