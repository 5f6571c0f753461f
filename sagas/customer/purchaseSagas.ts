import { all, put, select } from 'typed-redux-saga';
import { type Envelope, textOf, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { TransactionHistory, TransactionSummary } from '@/shared/domain/customerRecords';
import { readPurchase } from '@/shared/domain/readPurchase';
import { appSafeCountrySelector } from '@/state/app/selectors';
import {
  fetchCustomerSpend,
  fetchTransactionDetail,
  fetchTransactionHistory,
  fetchUnmatchedRefunds,
  fetchUpcomingTransaction,
  postRefundReturn,
} from '@/state/customer/actions';
import { listOf } from '@/state/customer/purchaseHistory';
import { customerTransactionHistorySelector } from '@/state/customer/purchaseSelectors';
import type { TransactionHistoryQuery, UnmatchedRefund } from '@/state/customer/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { customerStateSelector } from '@/state/rootState';
import {
  fetchSnoozeAllowedMultipleTransactions,
  setSnoozeAllowedTransactions,
} from '@/state/spend/snooze/actions';
import { isSnoozeEnabledSelector } from '@/state/spend/snooze/selectors';
import { asWished, attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refusalOf } from '../refusalOf';
import { digest } from './digest';

const PAGE_SIZE = 10;

/** If the answer is the same as before, the stored purchases stay. What may be snoozed is asked for all the same. */
export const handleFetchTransactionHistory = attempt(
  fetchTransactionHistory,
  function* ({ noSnooze, keepsPages, silent, ...query }) {
    const held = (yield* select(customerStateSelector))[listOf(query)];
    // No page is skipped: the furthest one that can be fetched is the one after the last stored page.
    const heldPages = held && 'lastPage' in held ? held.lastPage : 0;
    const page = Math.min(query.page, heldPages + 1);
    const lastPage = page === 1 && keepsPages && heldPages > 1 ? heldPages : page;

    const first = yield* fetchPage(query, page);
    const responseHash = digest({ page, data: first });
    // All lists share the open purchases. Another list may have replaced them since, so they are compared separately.
    const openHash = digest(first.openTransaction ?? []);
    const isOpenKnown = openHash === (yield* select(customerTransactionHistorySelector))?.openHash;
    // Each page names all open purchases, so it also shows when one on a later page has changed.
    const isKnown = isOpenKnown && responseHash === held?.responseHash && lastPage >= heldPages;
    const data = isKnown
      ? undefined
      : { ...readHistory(yield* withLaterPages(first, query, page, lastPage)), openHash };
    const countryCode = yield* select(appSafeCountrySelector);
    const received = { ...query, page, lastPage, countryCode, responseHash, data };
    yield* put(fetchTransactionHistory.success(received));
    if (!noSnooze) yield* checkSnooze(first);
  },
  (error, query) => toApiError(error, { silent: query.silent, additionalData: { list: listOf(query) } }),
);

function* fetchPage({ filter, startDate, endDate }: TransactionHistoryQuery, page: number) {
  const params = { limit: PAGE_SIZE, page, filter, transactionFrom: startDate, transactionTo: endDate };
  const { data } = yield* bodyOf(
    client.get<Envelope<TransactionHistory>>(API_URI.PURCHASES.HISTORY, { params, ...TIME_LIMIT }),
  );
  return data;
}

/** Fetches the pages after the first one, up to `lastPage`, side by side, and joins them all into one history. */
function* withLaterPages(
  first: TransactionHistory,
  query: TransactionHistoryQuery,
  page: number,
  lastPage: number,
) {
  const numbers = Array.from({ length: lastPage - page }, (_, index) => page + 1 + index);
  const pages = [first, ...(yield* all(numbers.map((number) => fetchPage(query, number))))];
  const allTransactions = pages.flatMap((each) => each.allTransactions ?? []);
  return { ...first, hasNext: pages.at(-1)?.hasNext, allTransactions };
}

const readHistory = (history: TransactionHistory): TransactionHistory => ({
  ...history,
  allTransactions: history.allTransactions?.map(readPurchase),
  openTransaction: history.openTransaction?.map(readPurchase),
});

function* checkSnooze({ openTransaction = [] }: TransactionHistory) {
  const canSnooze = yield* select(isSnoozeEnabledSelector);
  const isShown = yield* select(generateFlagSelector(BooleanFlag.PURCHASES_SCREEN_SNOOZE));
  if (!canSnooze || !isShown) return;
  const ids = openTransaction.map((purchase) => readPurchase(purchase).gpsTransactionId);
  yield* put(
    ids.length > 0 ? fetchSnoozeAllowedMultipleTransactions.start(ids) : setSnoozeAllowedTransactions({}),
  );
}

export const handleFetchTransactionDetail = attempt(
  fetchTransactionDetail,
  function* () {
    const { data } = yield* bodyOf(
      client.get<Envelope<TransactionSummary>>(API_URI.PURCHASES.SUMMARY, TIME_LIMIT),
    );
    yield* put(fetchTransactionDetail.success(data));
  },
  asWished,
);

export const handleFetchUpcomingTransactions = attempt(fetchUpcomingTransaction, function* () {
  const upcoming = yield* bodyOf(client.get<unknown>(API_URI.PURCHASES.UPCOMING));
  yield* put(fetchUpcomingTransaction.success(upcoming));
});

/** The dashboard fetches these by itself, so a failure shows no toast. */
export const handleFetchUnmatchedRefunds = attempt(
  fetchUnmatchedRefunds,
  function* () {
    const params = { type: 'pending', calculateMatches: true, page: 1, limit: 10, sort: '-transactionDate' };
    const { data } = yield* bodyOf(
      client.get<Envelope<{ returns?: UnmatchedRefund[] }>>(API_URI.PURCHASES.RETURNS, { params }),
    );
    yield* put(fetchUnmatchedRefunds.success(data.returns ?? []));
  },
  silently,
);

export const handlePostRefundReturn = attempt(
  postRefundReturn,
  function* (matchReturns) {
    const { data } = yield* bodyOf(
      client.post<Envelope<unknown>>(API_URI.PURCHASES.RETURNS, { matchReturns }),
    );
    yield* put(postRefundReturn.success(data));
    yield* put(fetchUnmatchedRefunds.start());
    // There is more to spend now, and less to pay.
    yield* put(fetchCustomerSpend.start());
    yield* put(fetchTransactionDetail.start());
  },
  (error) => {
    const genericMessage = callConfig.formatMessage(commonMessages.genericErrorMessage);
    return toApiError(error, { message: textOf(refusalOf(error)?.additionalInfo) ?? genericMessage });
  },
);
