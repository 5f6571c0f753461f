import type { Transaction, TransactionHistory } from '@/shared/domain/customerRecords';
import { getOverdueTransactions } from '@/shared/domain/instalments';
import { splitTransactionsByDay } from '@/shared/domain/purchaseLists';
import type { CustomerState, TransactionHistoryPage } from './types';

type PurchaseHistory = Pick<
  CustomerState,
  | 'transactionHistory'
  | 'allTransactionsByDay'
  | 'openTransactionsByDay'
  | 'overdueTransactionsByDay'
  | 'transactionsHaveNextPage'
>;

/** The first page starts the history over, a later one adds to it. Open purchases come complete with each page. */
export function withHistoryPage(
  held: TransactionHistory | undefined,
  { data, page, countryCode, responseHash }: TransactionHistoryPage,
): PurchaseHistory {
  const received = data.allTransactions ?? [];
  const allTransactions = page > 1 ? mergePurchases(held?.allTransactions ?? [], received) : received;
  const openTransaction = [...(data.openTransaction ?? [])];
  // Sorts the open purchases too.
  const openTransactionsByDay = splitTransactionsByDay(openTransaction, countryCode, {
    sortByInstalmentDate: true,
  });
  return {
    transactionHistory: { ...data, allTransactions, openTransaction, responseHash },
    allTransactionsByDay: splitTransactionsByDay(allTransactions, countryCode),
    openTransactionsByDay,
    overdueTransactionsByDay: splitTransactionsByDay(getOverdueTransactions(openTransaction), countryCode),
    transactionsHaveNextPage: data.hasNext,
  };
}

/** A purchase that comes again takes the place of the one that is held. */
function mergePurchases(held: Transaction[], received: Transaction[]): Transaction[] {
  const byId = new Map([...held, ...received].map((purchase) => [purchase.gpsTransactionId, purchase]));
  return [...byId.values()];
}
