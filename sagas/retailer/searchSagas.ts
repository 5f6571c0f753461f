import { createAction } from '@reduxjs/toolkit';
import { call, delay, put, race, select } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { mixpanelTrack } from '@/services/analytics';
import {
  type RecommendedRetailer,
  type RetailerSearchResult,
  RetailerSearchType,
} from '@/shared/domain/retailerRecords';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import {
  fetchDynamicGroups,
  fetchRecommendedSearch,
  fetchSearchRetailers,
  saveRecentlySearchedRetailer,
} from '@/state/retailer/actions';
import { attempt } from '../attempt';
import { bodyOf, listOf } from '../bodyOf';
import { recentlySearched } from './recentlySearched';

const SHORTEST_TERM = 2;
const RESULT_LIMIT = 50;
const NAMED_RESULTS = 15;
const HIGHEST_FEE = 0.01;
/** In milliseconds. Until the recommended shops have come, the search screen holds back those below them. */
const RECOMMENDED_WITHIN = 2000;

/** A search has been answered. Only analytics uses this action. */
export const searchAnswered = createAction<{ searchTerm: string; searchResult: RetailerSearchResult }>(
  'DISPATCH_MIXPANEL_SEARCH_EVENTS',
);

export const handleFetchSearchRetailers = attempt(fetchSearchRetailers, function* (searchTerm) {
  if (searchTerm.length < SHORTEST_TERM) {
    yield* put(fetchSearchRetailers.success());
    return;
  }
  const storeType = yield* select(storefrontCurrentStoreSelector);
  const path = `${API_URI.RETAILERS.SEARCH}?limit=${RESULT_LIMIT}&search=${encodeURIComponent(searchTerm)}`;
  const { data } = yield* bodyOf(
    client.get<Envelope<RetailerSearchResult>>(path, { params: { storeType }, ...TIME_LIMIT }),
  );
  yield* put(searchAnswered({ searchTerm, searchResult: data }));
  yield* put(fetchSearchRetailers.success(data));
});

export function* dispatchMixpanelSearchEvents({ payload }: ReturnType<typeof searchAnswered>) {
  const { searchTerm: search_term, searchResult } = payload;
  const storefrontType = yield* select(storefrontCurrentStoreSelector);
  const { list = [] } = searchResult;
  if (list.length === 0) {
    mixpanelTrack('search_with_no_results', { search_term, storefrontType });
    return;
  }
  const names = list.slice(0, NAMED_RESULTS).map(({ companyName }) => companyName);
  mixpanelTrack('search_with_results', {
    search_term,
    total_results: list.length,
    storefrontType,
    results: names.join(', '),
  });
}

export const handleSaveRecentlySearchedRetailer = attempt(saveRecentlySearchedRetailer, function* (retailer) {
  yield* call(recentlySearched.add, retailer);
  yield* put(saveRecentlySearchedRetailer.success());
  yield* put(fetchDynamicGroups.start([RetailerSearchType.SEARCHED]));
});

/** Recommends further shops, or none if they take too long. Gift cards are left out, since they are no shop. */
export const handleFetchRecommendedSearch = attempt(fetchRecommendedSearch, function* ({ retailerId }) {
  const params = { retailerIds: retailerId, maxRecommendedRetailerFee: HIGHEST_FEE };
  const { retailers = [] } = yield* race({
    retailers: listOf(
      client.get<RecommendedRetailer[]>(API_URI.RETAILERS.SEARCH_RECOMMENDATIONS, { params }),
    ),
    late: delay(RECOMMENDED_WITHIN),
  });
  const shops = retailers.filter(({ companyName = '' }) => !companyName.toLowerCase().includes('gift card'));
  yield* put(fetchRecommendedSearch.success(shops));
});
