import { combineReducers } from '@reduxjs/toolkit';
import { sliceReducers } from '@/app/sliceReducers';
import { CountryCode } from '@/shared/domain/country';
import { CalendarViewType } from '@/shared/domain/payment';
import { withHistoryPage } from '@/state/customer/purchaseHistory';
import * as purchaseSelectors from '@/state/customer/purchaseSelectors';
import type { RootState } from '@/state/rootState';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';

const PURCHASES = 5000;
const HOUR = 3_600_000;
const DAY = 24 * HOUR;

const selectors = Object.values(purchaseSelectors).filter((selector) => 'recomputations' in selector);

const selectAll = (state: RootState) => selectors.map((selector) => selector(state));
const countWork = () => selectors.reduce((sum, selector) => sum + selector.recomputations(), 0);

/** Three years of purchases, every tenth of them open. */
function makePurchase(_: unknown, index: number) {
  const boughtAt = Date.now() - index * 5 * HOUR;
  const isOpen = index % 10 === 0;
  return makeTransaction({
    gpsTransactionId: `purchase-${index}`,
    transactionDate: new Date(boughtAt).toISOString(),
    paymentSchedule: [1, 2, 3, 4].map((scheduleNumber) =>
      makeInstalment({
        scheduleNumber,
        customerLedgerId: `ledger-${index}`,
        paymentStatusId: isOpen ? 1 : 2,
        nextPayment: isOpen && scheduleNumber === 2,
        paymentDate: new Date(boughtAt + scheduleNumber * 14 * DAY).toISOString(),
      }),
    ),
  });
}

/** How long it takes to group the purchases and to work out calendars and totals, and how much is done twice. */
export function measurePurchases() {
  const allTransactions = Array.from({ length: PURCHASES }, makePurchase);
  const openTransaction = allTransactions.filter((_, index) => index % 10 === 0);
  const page = {
    data: { allTransactions, openTransaction },
    page: 1,
    filter: PurchaseFilter.ALL,
    countryCode: CountryCode.GB,
    responseHash: '',
  };
  const initial = combineReducers(sliceReducers)(undefined, { type: '' }) as RootState;

  const began = performance.now();
  const state = { ...initial, customer: { ...initial.customer, ...withHistoryPage(initial.customer, page) } };
  for (const calendarViewType of Object.values(CalendarViewType)) {
    selectAll({ ...state, spend: { ...state.spend, calendarViewType } });
  }
  const milliseconds = performance.now() - began;

  selectAll(state);
  const work = countWork();
  selectAll({ ...state });
  return { milliseconds, repeated: countWork() - work };
}
