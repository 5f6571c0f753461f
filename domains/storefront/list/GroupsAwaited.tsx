import { useDispatch } from 'react-redux';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { StoresEnum } from '@/state/customer/types';
import { fetchInStoreRetailerGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { RetailerGroupsLoadingPlaceholder } from '../loading/RetailerGroupsLoadingPlaceholder';
import { ShopsFailure } from '../loading/ShopsFailure';

const requests = {
  [StoresEnum.ONLINE]: { ...fetchRetailerGroups, ask: () => fetchRetailerGroups.start() },
  [StoresEnum.INSTORE]: {
    ...fetchInStoreRetailerGroups,
    ask: () => fetchInStoreRetailerGroups.start(StoresEnum.INSTORE),
  },
};

/** Stands where the groups of a storefront are to come: a skeleton, or what went wrong. */
export function GroupsAwaited({ storefront }: { storefront: StoresEnum }) {
  const dispatch = useDispatch();
  const { loadingKey, ask } = requests[storefront];
  const hasFailed = useRequestSelector(loadingKey)?.status === 'ERROR';
  return hasFailed ? <ShopsFailure onRetry={() => dispatch(ask())} /> : <RetailerGroupsLoadingPlaceholder />;
}
