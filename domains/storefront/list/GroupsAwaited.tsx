import { useDispatch } from 'react-redux';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { StoresEnum } from '@/state/customer/types';
import { fetchStartupData } from '@/state/init';
import { fetchInStoreRetailerGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { RetailerGroupsLoadingPlaceholder } from '../loading/RetailerGroupsLoadingPlaceholder';
import { ShopsFailure } from '../loading/ShopsFailure';

const requests = {
  [StoresEnum.ONLINE]: fetchRetailerGroups,
  [StoresEnum.INSTORE]: {
    ...fetchInStoreRetailerGroups,
    start: () => fetchInStoreRetailerGroups.start(StoresEnum.INSTORE),
  },
};

/** Stands in for the groups of shops until they are there: a skeleton or, if they can't be fetched, the failure. */
export function GroupsAwaited({ storefront }: { storefront: StoresEnum }) {
  const dispatch = useDispatch();
  const request = requests[storefront];
  const hasFailed = useRequestSelector(request.loadingKey)?.status === 'ERROR';
  useFetchMissing(request, true);
  return hasFailed ? (
    // Whatever else the page shows has most likely failed too, such as the credit limit.
    <ShopsFailure onRetry={() => dispatch(fetchStartupData.start())} />
  ) : (
    <RetailerGroupsLoadingPlaceholder />
  );
}
