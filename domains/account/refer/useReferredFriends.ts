import { useCallback, useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchReferredFriends } from '@/state/customer/actions';
import { referredFriendsSelector } from '@/state/customer/selectors';

const ROWS_PER_PAGE = 5;

/** The friends who have followed the customer's link. Each visit to the screen begins with the first page. */
export function useReferredFriends() {
  const dispatch = useDispatch();
  const { data: friends, pageInfo } = useSelector(referredFriendsSelector);
  const { loading: isLoading, error } = useRequestState(fetchReferredFriends.loadingKey);
  const [currentPage, setCurrentPage] = useState(0);
  const [isTryingAgain, setIsTryingAgain] = useState(false);

  const fetchPage = useCallback(
    () => dispatch(fetchReferredFriends.start({ rowsPerPage: ROWS_PER_PAGE, currentPage })),
    [dispatch, currentPage],
  );
  useEffect(() => {
    fetchPage();
  }, [fetchPage]);

  return {
    friends,
    isLoading,
    /** Stays true while a page that has failed is fetched again. */
    hasFailed: error || (isLoading && isTryingAgain),
    hasMore: pageInfo.hasMore === true,
    /** Fetches the next page, or once more the one that has failed. */
    seeMore: () => {
      if (isLoading) return;
      setIsTryingAgain(error);
      if (error) fetchPage();
      else setCurrentPage(currentPage + 1);
    },
  };
}
