import { debounce, takeEvery, takeLatest } from 'typed-redux-saga';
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
  handleFetchRetailerCategories,
  handleFetchRetailerGroups,
} from './storefrontSagas';

/** A search counts once the customer has stopped typing. */
const SEARCH_PAUSE = 2000;

export function* watchRetailerSagas() {
  // Both tabs of the storefront are fetched side by side.
  yield* takeEvery(
    [fetchRetailerGroups.start, fetchInStoreRetailerGroups.start],
    safely(handleFetchRetailerGroups),
  );
  yield* takeLatest(fetchDynamicGroups.start, safely(handleFetchDynamicGroupsRetailers));
  yield* takeLatest(fetchRetailerCategories.start, safely(handleFetchRetailerCategories));
  yield* takeLatest(fetchCategoryBanners.start, safely(handleFetchCategoryBanners));

  yield* takeLatest(fetchRetailers.start, safely(handleFetchRetailers));
  yield* takeLatest(fetchRetailersTotal.start, safely(handleFetchRetailerTotal));
  yield* takeLatest(fetchFilteredRetailers.start, safely(handleFetchFilteredRetailers));
  yield* takeLatest(fetchFilteredRetailersTotal.start, safely(handleFetchFilteredRetailersTotal));

  yield* takeLatest(fetchSearchRetailers.start, safely(handleFetchSearchRetailers));
  yield* debounce(SEARCH_PAUSE, searchAnswered, safely(dispatchMixpanelSearchEvents));
  yield* takeLatest(saveRecentlySearchedRetailer.start, safely(handleSaveRecentlySearchedRetailer));
  yield* takeLatest(fetchRecommendedSearch.start, safely(handleFetchRecommendedSearch));
}
