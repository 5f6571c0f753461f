import type { UnknownAction } from '@reduxjs/toolkit';
import { makeRetailer } from '@/testing/fixtures';
import {
  cleanupRetailerGroups,
  fetchCategoryBanners,
  fetchDynamicGroups,
  fetchFilteredRetailersTotal,
  fetchRetailerGroups,
  fetchRetailers,
  fetchRetailersTotal,
} from './actions';
import { INITIAL_STATE, retailerReducer } from './reducer';

const stateAfter = (...actions: UnknownAction[]) => actions.reduce(retailerReducer, INITIAL_STATE);
const shop = makeRetailer();

test('the groups stand between the search bar and the bottom of the storefront', () => {
  const rows = (...actions: UnknownAction[]) =>
    stateAfter(...actions).storefrontGroups.map(({ groupType }) => groupType);
  const groups = fetchRetailerGroups.success([{ groupType: 'GRID_SLIDER' }, { groupType: 'SHOP_AGAIN' }]);
  expect(rows()).toEqual(['SEARCH', 'ANYWHERE_BUTTON', 'RETAILER_PLACEHOLDER']);
  expect(rows(groups)).toEqual(['SEARCH', 'ANYWHERE_BUTTON', 'GRID_SLIDER', 'SHOP_AGAIN', 'BOTTOM_SPACER']);
  expect(rows(groups, cleanupRetailerGroups())).toEqual([]);
});

test('a personalised list changes only when the answer has it', () => {
  const state = stateAfter(
    fetchDynamicGroups.success({ SHOP_AGAIN: [shop], SEARCHED: [shop] }),
    fetchDynamicGroups.success({ SEARCHED: [] }),
  );
  expect(state).toEqual({ ...INITIAL_STATE, shopAgainRetailers: [shop] });
});

test('fetching a new list removes the old one at once, and fetching a further page keeps it', () => {
  const held = fetchRetailers.success({
    data: [shop],
    page: { number: 1, totalPages: 2, totalElements: 21 },
  });
  expect(stateAfter(held, fetchRetailers.start({ page: 2 })).retailers?.data).toEqual([shop]);
  expect(stateAfter(held, fetchRetailers.start({ vouchers: true })).retailers).toBeUndefined();
});

test('a total of 0 replaces the earlier one, and an answer without a total keeps it', () => {
  const state = stateAfter(
    fetchFilteredRetailersTotal.success(57),
    fetchFilteredRetailersTotal.success(0),
    fetchRetailersTotal.success({ total: 120 }),
    fetchRetailersTotal.success(undefined),
  );
  expect([state.filteredRetailersTotal, state.retailerTotal]).toEqual([0, 120]);
});

test('banners are kept by category', () => {
  const banners = [{ retailer: shop, imageUri: 'https://example.com/banner.webp' }];
  const state = stateAfter(
    fetchCategoryBanners.success({ categoryId: 3, banners }),
    fetchCategoryBanners.success({ categoryId: 7, banners: [] }),
  );
  expect(state.categoryBanners).toEqual({ 3: banners, 7: [] });
});
