import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { fetchTransactionDetail, fetchTransactionHistory } from '@/state/customer/actions';
import {
  allTransactionsHistoryByDaySelector,
  canFetchMoreTransactionsSelector,
  customerTransactionHistorySelector,
  purchasesListRequestSelector,
  purchasesListSelector,
} from '@/state/customer/purchaseSelectors';
import type { RootState } from '@/state/rootState';
import { fetchPendingPurchaseChallenges } from '@/state/spend/approvals/actions';
import { fetchDeclines, setTransactionHistoryPage } from '@/state/spend/purchasesList/actions';
import {
  purchasesFilterSelector,
  transactionHistoryPageSelector,
} from '@/state/spend/purchasesList/selectors';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { useSnoozeConfig } from '@/state/spend/snooze/useSnoozeConfig';
import { useToday } from '@/ui/hooks/useToday';
import { useWhen } from '@/ui/hooks/useWhen';
import { toRows } from './toRows';

/** How long the first purchases wait for declines and approvals, in milliseconds. */
const PATIENCE = 1000;

/** Whether the list may be shown: declines and approvals that came later would push purchases aside. */
function useIsGathered(isAnswered: boolean) {
  const isLoading = useLoading(fetchDeclines.loadingKey, fetchPendingPurchaseChallenges.loadingKey);
  const [isGathered, setIsGathered] = useState(isAnswered);
  useEffect(() => {
    if (!isAnswered) return;
    const timer = setTimeout(() => setIsGathered(true), isLoading ? PATIENCE : 0);
    return () => clearTimeout(timer);
  }, [isAnswered, isLoading]);
  return isGathered;
}

/** The purchases that the customer has chosen to see. They are fetched anew each time the list comes to the front. */
export function usePurchasesList() {
  const dispatch = useDispatch();
  const isInFront = useIsFocused();
  const isBritish = useCountry().countryCode === CountryCode.GB;
  const filter = useSelector(purchasesFilterSelector);
  const request = useSelector(purchasesListRequestSelector);
  const held = useSelector(purchasesListSelector);
  const newest = useSelector(customerTransactionHistorySelector);
  const isShown = useIsGathered(held !== undefined || request === 'failed');
  const pages = isShown ? held : undefined;
  const wantedPage = useSelector(transactionHistoryPageSelector);
  const today = useToday();
  const days = useSelector((state: RootState) => allTransactionsHistoryByDaySelector(state, today));
  const allRows = toRows(days);
  // A shop is waiting for the approvals at the top, so they show even before all purchases have come.
  const approvalsEnd = allRows.findLastIndex(({ kind }) => kind === 'approval') + 1;
  const rows = isShown ? allRows : allRows.slice(0, approvalsEnd);
  const canSnooze = useSnoozeConfig()?.snoozeEnabled === true;

  const load = useCallback(
    (keepsPages: boolean) => {
      dispatch(fetchTransactionHistory.start({ page: 1, filter, keepsPages }));
      dispatch(fetchDeclines.start());
      // For the banner about overdue payments.
      dispatch(fetchTransactionDetail.start({ silent: true }));
      if (isBritish) dispatch(fetchPendingPurchaseChallenges.start());
    },
    [dispatch, filter, isBritish],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: fetches anew on another day, and once snoozing is allowed.
  useEffect(() => {
    if (isInFront) load(true);
  }, [isInFront, load, today, canSnooze]);

  // After a snooze the purchases are fetched whichever screen is in front, but declines and approvals only here.
  const { success: isSnoozed } = useRequestState(postSnoozePayment.loadingKey);
  useWhen(isSnoozed, () => {
    if (!isInFront) return;
    dispatch(fetchDeclines.start());
    if (isBritish) dispatch(fetchPendingPurchaseChallenges.start());
  });

  const lastPage = pages?.lastPage ?? 0;
  const hasMore = useSelector(canFetchMoreTransactionsSelector) === true && isShown;
  const fetchNextPage = useCallback(
    () => dispatch(fetchTransactionHistory.start({ page: lastPage + 1, filter })),
    [dispatch, lastPage, filter],
  );
  const isNextWanted = hasMore && wantedPage > lastPage && !request;
  useEffect(() => {
    if (isNextWanted) fetchNextPage();
  }, [isNextWanted, fetchNextPage]);

  return {
    rows,
    hasApprovals: approvalsEnd > 0,
    filter,
    page: Math.max(1, lastPage),
    /** How many purchases are known. Until this list has come, those count that other screens have fetched. */
    count: (pages ?? newest)?.allTransactions?.length ?? 0,
    hasLoaded: pages !== undefined,
    hasFailed: request === 'failed' && isShown,
    hasMore,
    /** Starts the list again from its first page. */
    refresh: () => {
      dispatch(setTransactionHistoryPage(1));
      load(false);
    },
    /** Fetches the next page, but not before the running fetch has ended. */
    loadMore: () => {
      if (!hasMore) return;
      dispatch(setTransactionHistoryPage(lastPage + 1));
      if (request === 'failed') fetchNextPage();
    },
    retry: () => (pages ? fetchNextPage() : load(true)),
  };
}
