import { call, put, select } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import {
  type CategoryBanner,
  DynamicRetailerGroupType,
  type Retailer,
  type RetailerCategory,
  RetailerSearchType,
  type StorefrontGroup,
} from '@/shared/domain/retailerRecords';
import { customerTagsSelector } from '@/state/customer/selectors';
import {
  fetchCategoryBanners,
  fetchDynamicGroups,
  fetchInStoreRetailerGroups,
  fetchRetailerCategories,
  fetchRetailerGroups,
} from '@/state/retailer/actions';
import type { PersonalisedGroupType } from '@/state/retailer/types';
import { attempt } from '../attempt';
import { bodyOf, listOf } from '../bodyOf';
import { recentlySearched } from './recentlySearched';

const GROUP_LIMIT = 17;
const SEARCHED_LIMIT = 5;

/** The rows of one storefront tab, chosen for the customer's tags. */
const fetchGroupsWith = (operation: typeof fetchRetailerGroups | typeof fetchInStoreRetailerGroups) =>
  attempt(operation, function* (storeType) {
    const tags = (yield* select(customerTagsSelector)).join(',') || undefined;
    const params = { limit: GROUP_LIMIT, includeDynamicGroupTypes: true, storeType, tags };
    const { data } = yield* bodyOf(
      client.get<Envelope<{ groups?: StorefrontGroup[] }>>(API_URI.RETAILERS.GROUPS, { params }),
    );
    yield* put(operation.success(data.groups ?? []));
  });

export const handleFetchRetailerGroups = fetchGroupsWith(fetchRetailerGroups);
export const handleFetchInStoreRetailerGroups = fetchGroupsWith(fetchInStoreRetailerGroups);

interface DynamicGroupRequest {
  type: PersonalisedGroupType;
  params?: { retailerIds: Retailer['id'][] };
}

/** Fetches the lists that are made for this customer: those in `wanted`, or all if it is empty. */
export const handleFetchDynamicGroupsRetailers = attempt(fetchDynamicGroups, function* (wanted = []) {
  const searched = yield* call(recentlySearched.read);
  const groups: DynamicGroupRequest[] = [
    { type: DynamicRetailerGroupType.CONTINUE_SHOPPING },
    { type: DynamicRetailerGroupType.RECOMMENDED },
    { type: DynamicRetailerGroupType.SHOP_AGAIN },
    { type: RetailerSearchType.RECENTLY_PURCHASED },
  ];
  if (searched) {
    const retailerIds = searched
      .slice(-SEARCHED_LIMIT)
      .reverse()
      .map(({ id }) => id);
    groups.push({ type: RetailerSearchType.SEARCHED, params: { retailerIds } });
  }
  const body = groups.filter(({ type }) => wanted.length === 0 || wanted.includes(type));
  const lists = yield* bodyOf(
    client.post<Partial<Record<PersonalisedGroupType, Retailer[]>>>(API_URI.RETAILERS.DYNAMIC_GROUPS, body),
  );
  yield* put(fetchDynamicGroups.success(lists));
});

export const handleFetchRetailerCategories = attempt(fetchRetailerCategories, function* () {
  const categories = yield* listOf(client.get<RetailerCategory[]>(API_URI.RETAILERS.CATEGORIES));
  yield* put(fetchRetailerCategories.success(categories));
});

export const handleFetchCategoryBanners = attempt(fetchCategoryBanners, function* (id) {
  const path = fillPath(API_URI.RETAILERS.CATEGORY, { id });
  const category = yield* bodyOf(client.get<{ id: number; banners?: CategoryBanner[] }>(path));
  yield* put(fetchCategoryBanners.success({ categoryId: category.id, banners: category.banners ?? [] }));
});
