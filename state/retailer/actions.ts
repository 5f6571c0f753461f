import { createAction } from '@reduxjs/toolkit';
import type {
  CategoryBanner,
  RecommendedRetailer,
  Retailer,
  RetailerCategory,
  RetailerPage,
  RetailerPageInfo,
  RetailerSearchResult,
  StorefrontGroup,
} from '@/shared/domain/retailerRecords';
import { createApiAction } from '@/shared/store/apiAction';
import type { RetailerFilter, StoresEnum } from '@/state/customer/types';
import type { PersonalisedGroupType, RetailersQuery } from './types';

export const fetchRetailerGroups = createApiAction<void, StorefrontGroup[] | undefined>(
  '@RETAILER/FETCH_RETAILER_GROUPS',
);
export const fetchInStoreRetailerGroups = createApiAction<
  typeof StoresEnum.INSTORE,
  StorefrontGroup[] | undefined
>('@RETAILER/FETCH_IN_STORE_RETAILER_GROUPS');
export const cleanupRetailerGroups = createAction('@RETAILER/CLEANUP_RETAILER_GROUPS');

/** Fetches the lists of the given types, or all of them. A list that the answer lacks stays as it is. */
export const fetchDynamicGroups = createApiAction<
  PersonalisedGroupType[] | undefined,
  { [Type in PersonalisedGroupType]?: Retailer[] } | undefined
>('@RETAILER/FETCH_DYNAMIC_GROUPS');

export const fetchRetailerCategories = createApiAction<void, RetailerCategory[] | undefined>(
  '@RETAILER/FETCH_RETAILER_CATEGORIES',
);
export const fetchCategoryBanners = createApiAction<
  RetailerCategory['id'],
  { categoryId: RetailerCategory['id']; banners: CategoryBanner[] }
>('@RETAILER/FETCH_CATEGORY_BANNERS');

/** The success carries all pages so far. */
export const fetchRetailers = createApiAction<RetailersQuery, RetailerPage | undefined>(
  '@RETAILER/FETCH_RETAILERS',
);
/** The success carries nothing when the total is known already. */
export const fetchRetailersTotal = createApiAction<void, { total: number } | undefined>(
  '@RETAILER/FETCH_RETAILERS_TOTAL',
);

/** The success carries all pages so far. */
export const fetchFilteredRetailers = createApiAction<{ page: number }, Retailer[] | undefined>(
  '@RETAILER/FETCH_FILTERED_RETAILERS',
);
export const setFilteredRetailersPageInfo = createAction<RetailerPageInfo | null>(
  '@RETAILER/SET_FILTERED_RETAILERS_PAGE_INFO',
);
export const fetchFilteredRetailersTotal = createApiAction<{ filters: RetailerFilter[] }, number>(
  '@RETAILER/FETCH_FILTERED_RETAILERS_TOTAL',
);
export const clearFilteredRetailersTotal = createAction('@RETAILER/CLEAR_FILTERED_RETAILERS_TOTAL');

export const fetchSearchRetailers = createApiAction<string, RetailerSearchResult | undefined>(
  '@RETAILER/FETCH_SEARCH_RETAILERS',
);
export const saveRecentlySearchedRetailer = createApiAction<Pick<Retailer, 'id'>>(
  '@RETAILER/SAVE_RECENTLY_SEARCHED_RETAILER',
);
export const fetchRecommendedSearch = createApiAction<
  { retailerId: Retailer['id'] },
  RecommendedRetailer[] | undefined
>('@RETAILER/FETCH_RECOMMENDED_SEARCH');
