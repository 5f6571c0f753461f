import { CountryCode } from '@/shared/domain/country';
import { makeRetailer } from '@/testing/fixtures';
import { stateWith } from '@/testing/startSagas';
import {
  categoryBannersSelector,
  categorySelector,
  retailerIsEnergyProviderSelector,
  trendingRetailersSelector,
} from './selectors';

test('a category is found by name at any depth and in any letter case, the first if two share it', () => {
  const banners = [{ retailer: makeRetailer(), imageUri: 'https://example.com/banner.webp' }];
  const running = { id: 3, name: 'Running' };
  const state = stateWith({
    retailer: {
      categories: [
        { id: 1, name: 'Sports', subcategories: [{ id: 2, name: 'Shoes', subcategories: [running] }] },
        { id: 4, name: 'RUNNING' },
      ],
      categoryBanners: { 3: banners },
    },
  });
  expect(categorySelector(state, 'running')).toBe(running);
  expect(categoryBannersSelector(state, 'RUNNING')).toBe(banners);
  for (const name of ['Shoes', 'Garden', undefined]) expect(categoryBannersSelector(state, name)).toEqual([]);
  expect(categorySelector(state, undefined)).toBeNull();
});

test('weekly and daily trending groups are told apart', () => {
  const weekly = { groupType: 'TRENDING_WEEKLY', groupName: 'This week' } as const;
  const state = stateWith({ retailer: { storefrontGroups: [{ groupType: 'SEARCH' }, weekly] } });
  expect(trendingRetailersSelector(state)).toEqual({ weekly, daily: undefined });
});

test.each([
  [4990, CountryCode.GB, true],
  [4990, CountryCode.IE, false],
  [4988, CountryCode.GB, false],
])('retailer %i in country %s is an energy provider: %s', (id, country, isProvider) => {
  const state = stateWith({ app: { country }, spendPersist: { currentRetailer: { id } } });
  expect(retailerIsEnergyProviderSelector(state)).toBe(isProvider);
});
