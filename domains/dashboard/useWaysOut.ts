import { useDispatch } from 'react-redux';
import { useECJ } from '@/domains/enable-card/useECJ';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { setStorefrontStore } from '@/state/customer/actions';
import type { RetailerFiltersEnum, StoresEnum } from '@/state/customer/types';
import { fetchRetailers } from '@/state/retailer/actions';

/** Where the storefront leads. What opens depends on the tab that was in front, so that is always stored first. */
export function useWaysOut(current: { get: () => StoresEnum }) {
  const dispatch = useDispatch();
  const { navigate } = useProfiledNavigation();
  const { navigateToECJ } = useECJ();
  const noteStore = () => dispatch(setStorefrontStore(current.get()));

  return {
    noteStore,
    openSearch: (searchFieldPosY: number) => {
      noteStore();
      navigate(RouteNames.SEARCH_RETAILERS, { searchFieldPosY });
    },
    openResults: (filter: RetailerFiltersEnum) => {
      noteStore();
      dispatch(fetchRetailers.start({ [filter]: true }));
      navigate(RouteNames.RETAILER_RESULTS, { [filter]: true });
    },
    openCategories: () => {
      noteStore();
      navigate(RouteNames.CATEGORIES);
    },
    openAnywhere: () => {
      noteStore();
      navigateToECJ({ isVarboAnywhere: true, storefront: current.get() });
    },
  };
}
