import { createSelector } from '@reduxjs/toolkit';
import { CountryCode } from '@/shared/domain/country';
import { groupsHash } from '@/shared/domain/groupsHash';
import {
  type CategoryBanner,
  type RetailerCategory,
  StaticRetailerGroupType,
} from '@/shared/domain/retailerRecords';
import { appSafeCountrySelector } from '@/state/app/selectors';
import type { RootState } from '@/state/rootState';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';

/** Ids of energy providers. Before customers pay one, they are advised to talk to it if they can't afford a bill. */
const ENERGY_PROVIDERS = [576, 3350, 3572, 4609, 4989, 4990, 4991, 4992, 4993];
const NO_BANNERS: CategoryBanner[] = [];

export const retailerGroupsSelector = (state: RootState) => state.retailer.storefrontGroups;
export const retailerInStoreGroupsSelector = (state: RootState) => state.retailer.storefrontInStoreGroups;
export const recentRetailersSelector = (state: RootState) => state.retailer.recentRetailers;
export const shopAgainRetailersSelector = (state: RootState) => state.retailer.shopAgainRetailers;
export const recommendedRetailersSelector = (state: RootState) => state.retailer.recommendedRetailers;
export const continueShoppingRetailerSelector = (state: RootState) =>
  state.retailer.continueShoppingRetailers;
export const recentlySearchedRetailersSelector = (state: RootState) =>
  state.retailer.recentlySearchedRetailers;
export const searchRetailersSelector = (state: RootState) => state.retailer.searchRetailers;
export const recommendedSearchSelector = (state: RootState) => state.retailer.recommendedSearch;
export const filteredRetailersSelector = (state: RootState) => state.retailer.filteredRetailers;
export const filteredRetailersPageInfoSelector = (state: RootState) =>
  state.retailer.filteredRetailersPageInfo;
export const filteredRetailersTotalSelector = (state: RootState) => state.retailer.filteredRetailersTotal;
export const retailerCategoriesSelector = (state: RootState) => state.retailer.categories;
export const retailersSelector = (state: RootState) => state.retailer.retailers;
export const retailerTotalSelector = (state: RootState) => state.retailer.retailerTotal;

export const trendingRetailersSelector = createSelector([retailerGroupsSelector], (groups) => {
  const byType = groupsHash(groups);
  return {
    weekly: byType[StaticRetailerGroupType.TRENDING_WEEKLY],
    daily: byType[StaticRetailerGroupType.TRENDING_DAILY],
  };
});

/** All categories by their names in lower case. If two have the same name, the first one in the tree is used. */
const categoriesByNameSelector = createSelector(
  [retailerCategoriesSelector],
  (categories) =>
    new Map(
      flatten(categories)
        .reverse()
        .map((category) => [category.name?.toLowerCase(), category]),
    ),
);

export const categorySelector = (state: RootState, name: string | undefined): RetailerCategory | null =>
  categoriesByNameSelector(state).get(name?.toLowerCase() ?? '') ?? null;

export function categoryBannersSelector(state: RootState, name: string | undefined): CategoryBanner[] {
  const category = categorySelector(state, name);
  return (category && state.retailer.categoryBanners[category.id]) ?? NO_BANNERS;
}

export const retailerIsEnergyProviderSelector = (state: RootState): boolean =>
  appSafeCountrySelector(state) === CountryCode.GB &&
  ENERGY_PROVIDERS.includes(Number(currentRetailerSelector(state)?.id));

function flatten(categories: RetailerCategory[]): RetailerCategory[] {
  return categories.flatMap((category) => [category, ...flatten(category.subcategories ?? [])]);
}
