import type { Currency } from '../../shared/domain/country.ts';
import type { ProductCode } from '../../shared/domain/purchase.ts';
import { type Pennies, split, sum } from '../money.ts';
import { addDays, addHours, addMonths, atHour, dayOf, type Time } from '../time.ts';

export interface Purchase {
  id: string;
  ledgerId: string;
  /** Missing when the card was used at a shop that is not in the catalogue. */
  retailerId?: number;
  retailerName?: string;
  amount: Pennies;
  /** The part paid with rewards. */
  credit: Pennies;
  /** Comes on top of the instalments. Snoozing the whole purchase adds to it. */
  fee: Pennies;
  currency: Currency;
  product: ProductCode;
  madeAt: Time;
  instalments: Instalment[];
  refunds: Refund[];
  /** Since when instalments are collected automatically. Missing if the customer pays each one in the app. */
  collectedSince?: Time;
}

export interface Instalment {
  amount: Pennies;
  paid: Pennies;
  refunded: Pennies;
  dueAt: Time;
  /** The original due date, if a snooze has moved the instalment. */
  firstDueAt?: Time;
  /** When the instalment was paid in full. Missing if a refund has cleared the rest. */
  paidAt?: Time;
}

export interface Refund {
  amount: Pennies;
  /** The part that was paid already and went back to the customer's card. */
  toBank: Pennies;
  at: Time;
}

type Order = Omit<Purchase, 'instalments' | 'refunds'>;

interface Terms {
  down: number;
  laterDue: (madeAt: Time, instalment: number) => Time;
}

const inOne: Terms = { down: 1, laterDue: (madeAt) => madeAt };
const overSixWeeks = (down: number): Terms => ({ down, laterDue: (at, number) => addDays(at, 14 * number) });

const TERMS: Record<ProductCode, Terms> = {
  payInOne: inOne,
  payInOne_legacy: inOne,
  payIn4Over6w25dwn: overSixWeeks(0.25),
  payIn4Over6w_legacy: overSixWeeks(0.25),
  payIn4Over6w50dwn: overSixWeeks(0.5),
  payIn4Over3m25dwn: { down: 0.25, laterDue: addMonths },
};

export const isPaidInOne = (product: ProductCode): boolean => TERMS[product].down === 1;

/** A new purchase. Its first instalment is paid at the till. */
export function buy(order: Order): Purchase {
  const { down, laterDue } = TERMS[order.product];
  const total = order.amount - order.credit;
  const first = Math.round(total * down);
  const later = down === 1 ? [] : split(total - first, 3);
  return {
    ...order,
    instalments: [
      { amount: first, paid: first, refunded: 0, dueAt: order.madeAt, paidAt: order.madeAt },
      ...later.map((amount, index) => ({
        amount,
        paid: 0,
        refunded: 0,
        dueAt: atHour(laterDue(order.madeAt, index + 1), 12),
      })),
    ],
    refunds: [],
  };
}

export const leftOf = ({ amount, paid, refunded }: Instalment): Pennies => amount - paid - refunded;

export const owing = ({ instalments }: Purchase): Pennies => sum(instalments.map(leftOf));

export const openInstalments = ({ instalments }: Purchase): Instalment[] =>
  instalments.filter((instalment) => leftOf(instalment) > 0);

/** An instalment is collected in the evening of its day; from then on, an open one is missed. */
export const collectedAt = ({ dueAt }: Instalment): Time => addHours(dueAt, 8);

export const isMissed = (instalment: Instalment, now: Time): boolean =>
  leftOf(instalment) > 0 && collectedAt(instalment) <= now;

/** Pays the earliest open instalments first. */
export function pay(purchase: Purchase, amount: Pennies, at: Time): Purchase {
  let left = amount;
  const instalments = purchase.instalments.map((instalment) => {
    const paying = Math.min(left, leftOf(instalment));
    if (paying === 0) return instalment;
    left -= paying;
    const paid = { ...instalment, paid: instalment.paid + paying };
    return leftOf(paid) === 0 ? { ...paid, paidAt: at } : paid;
  });
  return { ...purchase, instalments };
}

/** Collects the instalments that fell due from one time until another. */
export function collect(purchase: Purchase, from: Time, until: Time): Purchase {
  const { collectedSince } = purchase;
  if (!collectedSince) return purchase;
  const instalments = purchase.instalments.map((instalment) => {
    const left = leftOf(instalment);
    const at = collectedAt(instalment);
    const isCollected = left > 0 && at >= from && at >= collectedSince && at <= until;
    return isCollected ? { ...instalment, paid: instalment.paid + left, paidAt: at } : instalment;
  });
  return { ...purchase, instalments };
}

/** Takes the amount off the last instalments. What was paid already goes back to the customer's card. */
export function refund(purchase: Purchase, amount: Pennies, at: Time): Purchase {
  let left = amount;
  const instalments = purchase.instalments
    .toReversed()
    .map((instalment) => {
      const taken = Math.min(left, leftOf(instalment));
      left -= taken;
      return { ...instalment, refunded: instalment.refunded + taken };
    })
    .toReversed();
  return { ...purchase, instalments, refunds: [...purchase.refunds, { amount, toBank: left, at }] };
}

const SNOOZE_DAYS = 4;

/** Moves the next open instalment, or all of them. */
export function snooze(purchase: Purchase, entireLoan: boolean): Purchase {
  const [next] = openInstalments(purchase);
  const instalments = purchase.instalments.map((instalment) => {
    const moves = entireLoan ? leftOf(instalment) > 0 : instalment === next;
    if (!moves) return instalment;
    return { ...instalment, dueAt: addDays(instalment.dueAt, SNOOZE_DAYS), firstDueAt: instalment.dueAt };
  });
  return { ...purchase, instalments };
}

/** A purchase can be snoozed once, while nothing of it is missed or due today. */
export function canSnooze(purchase: Purchase, now: Time): boolean {
  const open = openInstalments(purchase);
  const today = dayOf(now);
  return (
    open.length > 0 &&
    purchase.instalments.every(({ firstDueAt }) => !firstDueAt) &&
    open.every(({ dueAt }) => dayOf(dueAt) > today)
  );
}
