import type { Transaction, TransactionHistory } from '@/shared/domain/customerRecords';
import { getOverdueTransactions } from '@/shared/domain/instalments';
import { splitTransactionsByDay } from '@/shared/domain/purchaseLists';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import type {
  CustomerState,
  HistoryList,
  PurchasePages,
  TransactionHistoryPage,
  TransactionHistoryQuery,
} from './types';

type Query = Pick<TransactionHistoryQuery, 'filter' | 'startDate' | 'endDate'>;
type ReceivedPage = TransactionHistoryPage & { data: TransactionHistory };

/** The list that a fetch is for. Annual statements ask with a start date, the purchases list with a filter. */
export function listOf({ filter, startDate }: Query): HistoryList {
  if (startDate) return 'statementPurchases';
  return filter ? 'purchasesList' : 'transactionHistory';
}

/** Empties a list whose filter or period changes, so that old purchases don't mix with new ones. */
export function forgetOtherList(state: CustomerState, query: Query) {
  const list = listOf(query);
  if (list === 'transactionHistory') return;
  const { filter, startDate, endDate }: Query = state[list] ?? {};
  const isSame = filter === query.filter && startDate === query.startDate && endDate === query.endDate;
  if (!isSame) delete state[list];
}

/** Puts a fetched page into its list. Every page also brings all open purchases, whichever list it is for. */
export function withHistoryPage(held: CustomerState, received: ReceivedPage): Partial<CustomerState> {
  const { data, countryCode, responseHash } = received;
  const list = listOf(received);
  const openTransaction = [...(data.openTransaction ?? [])];
  // This also sorts `openTransaction` itself, by the date of the next payment.
  const openTransactionsByDay = splitTransactionsByDay(openTransaction, countryCode, {
    sortByInstalmentDate: true,
  });
  return {
    transactionHistory: {
      ...(hasNewest(received) ? { ...data, responseHash } : held.transactionHistory),
      openTransaction,
      openHash: data.openHash,
    },
    openTransactionsByDay,
    overdueTransactionsByDay: splitTransactionsByDay(getOverdueTransactions(openTransaction), countryCode),
    ...(list !== 'transactionHistory' && { [list]: addPage(held[list], received) }),
  };
}

const hasNewest = ({ page, filter = PurchaseFilter.ALL, startDate }: TransactionHistoryPage) =>
  page === 1 && filter === PurchaseFilter.ALL && !startDate;

/** The first page replaces the list, and each later page adds to it. */
function addPage(held: PurchasePages | undefined, received: ReceivedPage): PurchasePages {
  const { data, page, filter, startDate, endDate } = received;
  const before = page > 1 ? held : undefined;
  const allTransactions = mergePurchases(before?.allTransactions ?? [], data.allTransactions ?? []);
  return {
    filter,
    startDate,
    endDate,
    allTransactions,
    transactionsHaveNextPage: data.hasNext,
    lastPage: received.lastPage ?? page,
    responseHash: before?.responseHash ?? received.responseHash,
  };
}

/** A purchase that is received again replaces its older copy, in the same place. */
function mergePurchases(held: Transaction[], received: Transaction[]): Transaction[] {
  const byId = new Map([...held, ...received].map((purchase) => [purchase.gpsTransactionId, purchase]));
  return [...byId.values()];
}
