import { createReducer } from '@reduxjs/toolkit';
import {
  DynamicRetailerGroupType,
  RetailerSearchType,
  type StorefrontGroup,
  StorefrontGroupType,
} from '@/shared/domain/retailerRecords';
import { contentInto, payloadInto } from '@/state/payloadInto';
import {
  cleanupRetailerGroups,
  clearFilteredRetailersTotal,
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
  setFilteredRetailersPageInfo,
} from './actions';
import type { RetailerState } from './types';

const HEAD: StorefrontGroup[] = [
  { groupType: StorefrontGroupType.SEARCH },
  { groupType: StorefrontGroupType.ANYWHERE_BUTTON },
];
const PLACEHOLDER: StorefrontGroup = { groupType: StorefrontGroupType.RETAILER_PLACEHOLDER };
const BOTTOM: StorefrontGroup = { groupType: StorefrontGroupType.BOTTOM_SPACER };

export const INITIAL_STATE: RetailerState = {
  storefrontGroups: [...HEAD, PLACEHOLDER],
  recentRetailers: [],
  recentlySearchedRetailers: [],
  shopAgainRetailers: [],
  continueShoppingRetailers: [],
  recommendedRetailers: null,
  recommendedSearch: [],
  filteredRetailersPageInfo: null,
  filteredRetailersTotal: null,
  categories: [],
  categoryBanners: {},
  retailers: { data: [], page: null },
};

export const retailerReducer = createReducer(INITIAL_STATE, (builder) => {
  builder
    .addCase(fetchRetailerGroups.success, (state, { payload }) => {
      if (payload) state.storefrontGroups = [...HEAD, ...payload, BOTTOM];
    })
    .addCase(fetchInStoreRetailerGroups.success, (state, { payload }) => {
      if (payload) state.storefrontInStoreGroups = [...HEAD, ...payload, BOTTOM];
    })
    .addCase(cleanupRetailerGroups, (state) => {
      state.storefrontGroups = [];
    })
    .addCase(fetchDynamicGroups.success, (state, { payload = {} }) => {
      const { CONTINUE_SHOPPING, RECOMMENDED, SHOP_AGAIN } = DynamicRetailerGroupType;
      const { RECENTLY_PURCHASED, SEARCHED } = RetailerSearchType;
      state.continueShoppingRetailers = payload[CONTINUE_SHOPPING] ?? state.continueShoppingRetailers;
      state.recommendedRetailers = payload[RECOMMENDED] ?? state.recommendedRetailers;
      state.shopAgainRetailers = payload[SHOP_AGAIN] ?? state.shopAgainRetailers;
      state.recentRetailers = payload[RECENTLY_PURCHASED] ?? state.recentRetailers;
      state.recentlySearchedRetailers = payload[SEARCHED] ?? state.recentlySearchedRetailers;
    })
    .addCase(fetchRetailerCategories.success, contentInto('categories'))
    .addCase(fetchCategoryBanners.success, (state, { payload }) => {
      state.categoryBanners[payload.categoryId] = payload.banners;
    })
    .addCase(fetchRetailers.start, (state, { payload }) => {
      if (!payload.page) delete state.retailers;
    })
    .addCase(fetchRetailers.success, contentInto('retailers'))
    .addCase(fetchRetailersTotal.success, (state, { payload }) => {
      if (payload) state.retailerTotal = payload.total;
    })
    .addCase(fetchFilteredRetailers.success, contentInto('filteredRetailers'))
    .addCase(setFilteredRetailersPageInfo, payloadInto('filteredRetailersPageInfo'))
    .addCase(fetchFilteredRetailersTotal.success, payloadInto('filteredRetailersTotal'))
    .addCase(clearFilteredRetailersTotal, (state) => {
      state.filteredRetailersTotal = null;
    })
    .addCase(fetchSearchRetailers.success, contentInto('searchRetailers'))
    .addCase(fetchRecommendedSearch.success, contentInto('recommendedSearch'));
});
