import type { UnknownAction } from '@reduxjs/toolkit';
import { CountryCode } from '@/shared/domain/country';
import type { Transaction, TransactionHistory } from '@/shared/domain/customerRecords';
import type { DateGroup } from '@/shared/domain/purchaseLists';
import { postOpenBankingCallback, postOpenBankingToken } from '@/state/openBanking/actions';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { makeCustomerDetails, makeInstalment, makeTransaction } from '@/testing/fixtures';
import {
  fetchCustomerDetails,
  fetchDebitCardRelinkRequired,
  fetchReferredFriends,
  fetchTransactionHistory,
  postVerifyToken,
  searchHelpCenter,
  setBoostEnabled,
  setIdvRequired,
  setRetailerFilters,
  updateRetailerFilterLabels,
} from './actions';
import { customerReducer } from './reducer';
import { FriendStatus } from './types';

const initial = customerReducer(undefined, { type: 'start' });
const stateAfter = (...actions: UnknownAction[]) => actions.reduce(customerReducer, initial);

describe('purchase history', () => {
  const historyPage = (page: number, data: TransactionHistory) =>
    fetchTransactionHistory.success({
      data,
      page,
      filter: PurchaseFilter.ALL,
      countryCode: CountryCode.GB,
      responseHash: `page ${page}`,
    });
  const ids = (purchases: Transaction[] = []) => purchases.map(({ gpsTransactionId }) => gpsTransactionId);
  const byDay = (groups: DateGroup<Transaction>[] = []) => groups.map(({ data }) => ids(data));

  const [a, b, c] = [
    makeTransaction({ gpsTransactionId: 'a', transactionDate: '2026-03-03T09:00:00' }),
    makeTransaction({ gpsTransactionId: 'b', transactionDate: '2026-03-02T18:00:00' }),
    makeTransaction({ gpsTransactionId: 'c', transactionDate: '2026-03-02T09:00:00' }),
  ] as const;
  const firstPage = historyPage(1, { allTransactions: [a, b], openTransaction: [a], hasNext: true });

  test('a later page adds to the list, and a purchase that has changed replaces its older copy', () => {
    const paidB = { ...b, owingAmount: 0 };
    const state = stateAfter(firstPage, historyPage(2, { allTransactions: [paidB, c], hasNext: false }));
    expect(state.purchasesList).toMatchObject({
      allTransactions: [a, paidB, c],
      transactionsHaveNextPage: false,
      lastPage: 2,
    });
  });

  test('each page brings all open purchases, which replace the earlier ones', () => {
    const state = stateAfter(firstPage, historyPage(2, { allTransactions: [c] }));
    expect(state.openTransactionsByDay).toEqual([]);
    expect(state.overdueTransactionsByDay).toEqual([]);
  });

  test('the first page replaces the list, and an unchanged answer leaves everything as it is', () => {
    const state = stateAfter(firstPage, historyPage(2, { allTransactions: [c] }), firstPage);
    expect(ids(state.purchasesList?.allTransactions)).toEqual(['a', 'b']);
    const { payload } = firstPage;
    const unchanged = fetchTransactionHistory.success({ ...payload, data: undefined });
    expect(customerReducer(state, unchanged)).toBe(state);
  });

  test('open purchases are sorted by their next payment, and an overdue one is listed only once', () => {
    const due = (paymentDate: string) => makeInstalment({ paymentDate, nextPayment: true });
    const missed = makeInstalment({ missedPayment: true, paymentDate: '2026-02-01' });
    const later = { ...a, paymentSchedule: [due('2026-04-20')] };
    const sooner = { ...b, paymentSchedule: [missed, missed, due('2026-04-10')] };
    const openTransaction = [later, sooner];
    const state = stateAfter(historyPage(1, { allTransactions: [a, b], openTransaction }));
    expect(ids(state.transactionHistory?.openTransaction)).toEqual(['b', 'a']);
    expect(byDay(state.openTransactionsByDay)).toEqual([['b'], ['a']]);
    expect(byDay(state.overdueTransactionsByDay)).toEqual([['b']]);
    expect(ids(openTransaction)).toEqual(['a', 'b']);
  });
});

test('pages of referred friends add up, and a new visit starts with the first page alone', () => {
  const friendsPage = (currentPage: number) =>
    fetchReferredFriends.success({
      data: [
        { firstName: `${currentPage}`, lastName: '', status: FriendStatus.COMPLETED, referrerValue: 10 },
      ],
      pageInfo: { hasMore: true, currentPage },
    });
  const shown = (...pages: number[]) => {
    const { data, pageInfo } = stateAfter(...pages.map(friendsPage)).referredFriends;
    return [data.map(({ firstName }) => firstName), pageInfo.currentPage];
  };
  expect(shown(0, 1, 2)).toEqual([['0', '1', '2'], 2]);
  expect(shown(0, 1, 2, 0)).toEqual([['0'], 0]);
  expect(shown(0, 1, 2, 0, 1)).toEqual([['0', '1'], 1]);
});

test.each([
  [fetchDebitCardRelinkRequired.success({ enrolled: true }), false],
  [fetchDebitCardRelinkRequired.success({ enrolled: false }), true],
  [fetchDebitCardRelinkRequired.success({}), true],
  [fetchDebitCardRelinkRequired.error(), true],
])('the card must be linked again unless it is known to be enrolled: %j', (action, relinkRequired) => {
  expect(stateAfter(action).debitCardRelinkRequired).toBe(relinkRequired);
});

test.each([postOpenBankingToken.success, postOpenBankingCallback.success])(
  'a change is written into the customer records that are there, and creates none',
  (connected) => {
    const changes = [postVerifyToken.success(), connected(), setIdvRequired(false)];
    expect(stateAfter(...changes, setBoostEnabled(true))).toEqual(initial);
    const details = makeCustomerDetails({ emailVerificationRequired: true, openBankingConnected: false });
    expect(stateAfter(fetchCustomerDetails.success(details), ...changes).customerDetails).toEqual({
      ...details,
      emailVerificationRequired: false,
      openBankingConnected: true,
    });
  },
);

test('a new help search empties the results of the one before', () => {
  const found = searchHelpCenter.success([{ id: '1', title: 'Refunds', summary: '' }]);
  expect(stateAfter(found, searchHelpCenter.start('rewards')).helpCenterSearchResult).toEqual([]);
});

test('unchecking one filter leaves the others checked', () => {
  const checked = initial.retailerFilters.map((filter) => ({ ...filter, checked: true }));
  const { retailerFilters } = stateAfter(setRetailerFilters(checked), updateRetailerFilterLabels('vouchers'));
  expect(retailerFilters.map((filter) => filter.checked)).toEqual([false, true, true]);
});
