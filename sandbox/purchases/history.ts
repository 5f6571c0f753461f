import type {
  Transaction,
  TransactionHistory,
  TransactionSummary,
} from '../../shared/domain/customerRecords.ts';
import type { PurchaseFilter } from '../../state/spend/purchasesList/types.ts';
import type { AnnualStatement } from '../../state/spend/statements/types.ts';
import { COUNTRIES } from '../countries.ts';
import type { Customer } from '../customers/customer.ts';
import { sum, toMajor } from '../money.ts';
import { type Day, dayOf, type Time } from '../time.ts';
import { describePurchase } from './describePurchase.ts';
import { isMissed, isPaidInOne, leftOf, owing, type Purchase } from './purchase.ts';

const isOpen = (purchase: Purchase): boolean => owing(purchase) > 0;

const FILTERS: Record<PurchaseFilter, (purchase: Purchase) => boolean> = {
  ALL: () => true,
  OPEN: isOpen,
  CLOSED: (purchase) => !isOpen(purchase),
  REFUNDED: ({ refunds }) => refunds.length > 0,
  PAY_IN_4: ({ product }) => !isPaidInOne(product) && product !== 'payIn4Over3m25dwn',
  PAY_IN_4_OVER_3_MONTHS: ({ product }) => product === 'payIn4Over3m25dwn',
};

export const isPurchaseFilter = (name: string): name is PurchaseFilter => Object.hasOwn(FILTERS, name);

export interface HistoryQuery {
  limit: number;
  /** The number of the page, counted from 1. */
  page: number;
  filter: PurchaseFilter;
  /** The earliest day or time to list. `to` is the latest, and is included too. */
  from: string;
  to: string;
}

/** One page of purchases, newest first, and beside it every open purchase. */
export function listPurchases({ purchases }: Customer, query: HistoryQuery, now: Time): TransactionHistory {
  const { limit, page, filter, from, to } = query;
  const newestFirst = purchases.toSorted((a, b) => (a.madeAt < b.madeAt ? 1 : -1));
  const found = newestFirst
    .filter(FILTERS[filter])
    .filter(({ madeAt }) => madeAt >= from && madeAt.slice(0, to.length) <= to);
  const describe = (purchase: Purchase): Transaction => describePurchase(purchase, now);
  return {
    allTransactions: found.slice((page - 1) * limit, page * limit).map(describe),
    openTransaction: newestFirst.filter(isOpen).map(describe),
    hasNext: found.length > page * limit,
  };
}

export const listOpen = ({ purchases }: Customer, now: Time): Transaction[] =>
  purchases.filter(isOpen).map((purchase) => describePurchase(purchase, now));

export function summariseDebt({ purchases, country }: Customer, now: Time): TransactionSummary {
  const missed = purchases.flatMap(({ instalments }) => instalments).filter((each) => isMissed(each, now));
  return {
    totalOverdueAmount: toMajor(sum(missed.map(leftOf))),
    currency: COUNTRIES[country].currency,
  };
}

/** A statement for each year that ended on 31 August since the customer joined, at most for the last five. */
export function listStatements(customer: Customer, now: Time): AnnualStatement[] {
  const { registeredAt, purchases, creditLimit, rewardPoints } = customer;
  const years = Array.from({ length: 5 }, (_, index) => Number(now.slice(0, 4)) - index);
  return years.flatMap((year) => {
    const startDate: Day = `${year - 1}-09-01`;
    const endDate: Day = `${year}-08-31`;
    if (endDate >= dayOf(now) || endDate < dayOf(registeredAt)) return [];
    const made = purchases.filter(({ madeAt }) => madeAt >= startDate && dayOf(madeAt) <= endDate);
    return {
      startDate,
      endDate,
      accountOpened: dayOf(registeredAt),
      creditLimit: toMajor(creditLimit),
      interestPaid: 0,
      fees: toMajor(sum(made.map(({ fee }) => fee))),
      rewardsEarned: rewardPoints,
    };
  });
}
