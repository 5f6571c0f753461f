import { debounce } from 'typed-redux-saga';
import { every, latest } from '@/shared/store/operations';
import { safely } from '@/shared/store/safely';
import {
  fetchCategoryBanners,
  fetchDynamicGroups,
  fetchFilteredRetailers,
  fetchFilteredRetailersTotal,
  fetchInStoreRetailerGroups,
  fetchRecommendedSearch,
  fetchRetailerCategories,
  fetchRetailerGroups,
  fetchRetailers,
  fetchRetailersTotal,
  fetchSearchRetailers,
  saveRecentlySearchedRetailer,
} from '@/state/retailer/actions';
import {
  handleFetchFilteredRetailers,
  handleFetchFilteredRetailersTotal,
  handleFetchRetailers,
  handleFetchRetailerTotal,
} from './listSagas';
import {
  dispatchMixpanelSearchEvents,
  handleFetchRecommendedSearch,
  handleFetchSearchRetailers,
  handleSaveRecentlySearchedRetailer,
  searchAnswered,
} from './searchSagas';
import {
  handleFetchCategoryBanners,
  handleFetchDynamicGroupsRetailers,
  handleFetchInStoreRetailerGroups,
  handleFetchRetailerCategories,
  handleFetchRetailerGroups,
} from './storefrontSagas';

/** In milliseconds. Analytics counts a search once the customer hasn't searched for anything else for this long. */
const SEARCH_PAUSE = 2000;

export function* watchRetailerSagas() {
  // Both tabs of the storefront are fetched side by side.
  yield* every(fetchRetailerGroups, handleFetchRetailerGroups);
  yield* every(fetchInStoreRetailerGroups, handleFetchInStoreRetailerGroups);
  yield* latest(fetchDynamicGroups, handleFetchDynamicGroupsRetailers);
  yield* latest(fetchRetailerCategories, handleFetchRetailerCategories);
  yield* latest(fetchCategoryBanners, handleFetchCategoryBanners);

  yield* latest(fetchRetailers, handleFetchRetailers);
  yield* latest(fetchRetailersTotal, handleFetchRetailerTotal);
  yield* latest(fetchFilteredRetailers, handleFetchFilteredRetailers);
  yield* latest(fetchFilteredRetailersTotal, handleFetchFilteredRetailersTotal);

  yield* latest(fetchSearchRetailers, handleFetchSearchRetailers);
  yield* debounce(SEARCH_PAUSE, searchAnswered, safely(dispatchMixpanelSearchEvents));
  yield* latest(saveRecentlySearchedRetailer, handleSaveRecentlySearchedRetailer);
  yield* latest(fetchRecommendedSearch, handleFetchRecommendedSearch);
}
