import { useDispatch, useSelector } from 'react-redux';
import { toRows } from '@/domains/purchases/list/toRows';
import { splitTransactionsByDay } from '@/shared/domain/purchaseLists';
import { useCountry } from '@/state/app/useCountry';
import { fetchTransactionHistory } from '@/state/customer/actions';
import {
  statementPurchasesRequestSelector,
  statementPurchasesSelector,
} from '@/state/customer/purchaseSelectors';
import type { StatementPeriod } from './statementDates';

/** The purchases of a statement's year, newest first, as far as their pages have been fetched. */
export function usePeriodPurchases(period: StatementPeriod) {
  const dispatch = useDispatch();
  const pages = useSelector(statementPurchasesSelector);
  const request = useSelector(statementPurchasesRequestSelector);
  const { countryCode } = useCountry();
  const hasMore = pages?.transactionsHaveNextPage === true;

  const fetchNextPage = () =>
    dispatch(fetchTransactionHistory.start({ page: (pages?.lastPage ?? 0) + 1, ...period, noSnooze: true }));

  return {
    rows: toRows(splitTransactionsByDay(pages?.allTransactions ?? [], countryCode)),
    /** More purchases are to come. */
    isWaiting: !pages || hasMore,
    hasFailed: request === 'failed',
    /** Called when the end of the list is near. */
    loadMore: () => {
      if (hasMore && !request) fetchNextPage();
    },
    retry: fetchNextPage,
  };
}
