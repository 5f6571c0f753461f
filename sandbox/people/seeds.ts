import { COUNTRIES } from '../countries.ts';
import type { Customer, DebitCard, Signature } from '../customers/customer.ts';
import { type Pennies, toPennies } from '../money.ts';
import { buy, collect, type Purchase, refund } from '../purchases/purchase.ts';
import { SHOPS, shopNamed } from '../retailers/catalogue.ts';
import { traitOf } from '../retailers/traits.ts';
import { addDays, addHours, addMonths, type Time } from '../time.ts';

/**
 * One purchase of a person. `more` is what is special about it, `then` what happened to it later. If `shop` is empty,
 * it was made at a shop outside the catalogue.
 */
export type Bought = [
  daysAgo: number,
  shop: string,
  price: number,
  more?: Partial<Purchase>,
  then?: (purchase: Purchase) => Purchase,
];

type Buyer = Pick<Customer, 'id' | 'country'>;

export function bought({ id, country }: Buyer, today: Time, ...orders: Bought[]): Purchase[] {
  return orders.map(([daysAgo, name, price, more, then = (purchase) => purchase], index) => {
    const shop = name === '' ? undefined : shopNamed(name);
    const number = String(id * 1000 + index + 1);
    const madeAt = addHours(addDays(today, -daysAgo), 14);
    const purchase = buy({
      id: number,
      ledgerId: `L${number}`,
      retailerId: shop?.id,
      retailerName: shop?.name,
      amount: toPennies(price),
      credit: 0,
      fee: more?.product === 'payInOne' ? 0 : (shop?.fees.online ?? 0),
      currency: COUNTRIES[country].currency,
      product: 'payIn4Over6w25dwn',
      madeAt,
      collectedSince: madeAt,
      ...more,
    });
    return then(purchase);
  });
}

const PRODUCTS = ['payIn4Over6w25dwn', 'payInOne', 'payIn4Over6w25dwn', 'payIn4Over3m25dwn'] as const;

export const everySixthDay = (count: number): Bought[] =>
  Array.from({ length: count }, (_, index) => {
    const shop = SHOPS[(index * 37) % SHOPS.length]?.name ?? '';
    const price: Pennies = 1_200 + Math.floor(traitOf(shop, index) * 9_000);
    return [3 + 6 * index, shop, price / 100, { product: PRODUCTS[index % PRODUCTS.length] }];
  });

/** Refunds an amount, `daysAgo` days ago. Everything that was due by then has been collected. */
export const refunded =
  (today: Time, amount: Pennies, daysAgo: number) =>
  (purchase: Purchase): Purchase => {
    const at = addDays(today, -daysAgo);
    return refund(collect(purchase, purchase.madeAt, at), amount, at);
  };

/** A month as cards show it, "MMYY", counted from the current one. */
export function monthFrom(today: Time, months: number): string {
  const then = addMonths(today, months);
  return `${then.slice(5, 7)}${then.slice(2, 4)}`;
}

export const debitCard = (name: string, linkedAt: Time, more: Partial<DebitCard> = {}): DebitCard => ({
  type: 'visa',
  lastFour: '1111',
  expiry: '0930',
  name,
  postalCode: 'BS1 9ZZ',
  linkedAt,
  bank: 'accepts',
  enrolled: true,
  ...more,
});

export const CREDIT_AGREEMENT: Signature = {
  agreementType: 'UK_RCA_INSTORE_FEES',
  version: '1.4.0',
  name: 'Signed',
};
