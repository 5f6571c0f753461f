import { put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import type { RetailerPage, RetailerPageInfo } from '@/shared/domain/retailerRecords';
import { retailerSelectedFiltersSelector } from '@/state/customer/selectors';
import {
  fetchFilteredRetailers,
  fetchFilteredRetailersTotal,
  fetchRetailers,
  fetchRetailersTotal,
  setFilteredRetailersPageInfo,
} from '@/state/retailer/actions';
import {
  filteredRetailersPageInfoSelector,
  filteredRetailersSelector,
  retailersSelector,
  retailerTotalSelector,
} from '@/state/retailer/selectors';
import { getSelectedRetailerFiltersParams } from '@/state/spend/retailerFilterParams';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { serialiseSorted } from './serialiseSorted';

const PAGE_SIZE = 20;

type ListedPage = Partial<RetailerPage> & { page: RetailerPageInfo };

/** Fetches the retailers of a category, or those that pass the filters. A later page is added to the earlier ones. */
export const handleFetchRetailers = attempt(fetchRetailers, function* (payload) {
  const { categoryName, sort = 'popularity', ...filters } = payload;
  const held = yield* select(retailersSelector);
  if (isBeyond(held?.page, payload.page)) {
    yield* put(fetchRetailers.success());
    return;
  }
  const params = {
    ...filters,
    // Encoded here and once more with the whole query: the back end decodes it twice.
    'category-names': categoryName && encodeURIComponent(categoryName),
    include: 'vouchers',
    limit: PAGE_SIZE,
    sort,
  };
  const paramsSerializer = { serialize: serialiseSorted };
  const { data = [], page } = yield* bodyOf(
    client.get<ListedPage>(API_URI.RETAILERS.ALL, { params, paramsSerializer }),
  );
  const before = page.number > 1 ? (held?.data ?? []) : [];
  yield* put(fetchRetailers.success({ data: [...before, ...data], page }));
});

/** Fetches how many retailers there are, unless the app knows it already. */
export const handleFetchRetailerTotal = attempt(fetchRetailersTotal, function* () {
  const held = yield* select(retailerTotalSelector);
  if (held !== undefined) {
    yield* put(fetchRetailersTotal.success());
    return;
  }
  const { page } = yield* bodyOf(client.get<ListedPage>(API_URI.RETAILERS.ALL, { params: { limit: 1 } }));
  yield* put(fetchRetailersTotal.success({ total: page.totalElements }));
});

/** Fetches the retailers that match the chosen filters. A later page is added to the earlier ones. */
export const handleFetchFilteredRetailers = attempt(fetchFilteredRetailers, function* (payload) {
  const { selectedParams } = yield* select(retailerSelectedFiltersSelector);
  const heldPage = yield* select(filteredRetailersPageInfoSelector);
  if (!selectedParams || isBeyond(heldPage, payload.page)) {
    yield* put(fetchFilteredRetailers.success());
    return;
  }
  const params = { ...selectedParams, limit: PAGE_SIZE, page: payload.page };
  const { data = [], page } = yield* bodyOf(client.get<ListedPage>(API_URI.RETAILERS.FILTERED, { params }));
  const held = yield* select(filteredRetailersSelector);
  const before = page.number > 1 ? (held ?? []) : [];
  yield* put(fetchFilteredRetailers.success([...before, ...data]));
  yield* put(setFilteredRetailersPageInfo(page));
});

/** How many retailers the filters would leave, while they are being chosen. */
export const handleFetchFilteredRetailersTotal = attempt(fetchFilteredRetailersTotal, function* (payload) {
  const filters = getSelectedRetailerFiltersParams(payload.filters);
  if (!filters) {
    yield* put(fetchFilteredRetailersTotal.success(0));
    return;
  }
  const params = { ...filters, limit: 1, page: 1 };
  const { page } = yield* bodyOf(client.get<ListedPage>(API_URI.RETAILERS.FILTERED, { params }));
  yield* put(fetchFilteredRetailersTotal.success(page.totalElements));
});

function isBeyond(held: RetailerPageInfo | null | undefined, page = 1) {
  return held ? page > held.totalPages : false;
}
