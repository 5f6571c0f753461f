import { clearJournal, told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { initMixpanel } from '@/services/analytics';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { setRetailerFilters } from '@/state/customer/actions';
import { LegacyRetailerFiltersEnum, StoresEnum } from '@/state/customer/types';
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
import { makeRetailer } from '@/testing/fixtures';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchRetailerSagas } from './retailerSagas';

const DYNAMIC_GROUPS = 'POST /customer-api/retailers/dynamic-groups';
const SEARCH = 'GET /customer-api/retailers';
const RETAILERS = 'GET /customer-api/v2/retailers';

type Given = Parameters<typeof startSagas>[1];
let running: ReturnType<typeof startSagas>;

function start(given?: Given) {
  running = startSagas([watchRetailerSagas], given);
  return running;
}

beforeEach(async () => {
  clearJournal();
  await keyValueStore.removeItem(StorageKey.RECENTLY_SEARCHED_RETAILERS);
});
afterEach(() => running.stop());

describe('with the local back end', () => {
  const open = () => start(signInAs('amelia@varbo.example'));

  test('both tabs of the storefront, the categories and their banners are there to browse', async () => {
    const app = open();
    app.dispatch(fetchRetailerGroups.start());
    app.dispatch(fetchInStoreRetailerGroups.start(StoresEnum.INSTORE));
    app.dispatch(fetchRetailerCategories.start());
    app.dispatch(fetchRetailersTotal.start());
    await app.until(fetchRetailerGroups.success);
    await app.until(fetchInStoreRetailerGroups.success);
    await app.until(fetchRetailerCategories.success);
    await app.until(fetchRetailersTotal.success);

    const { storefrontGroups, storefrontInStoreGroups, categories, retailerTotal } = app.getState().retailer;
    expect(storefrontGroups.some(({ retailerList }) => retailerList?.length)).toBe(true);
    expect(storefrontInStoreGroups).not.toEqual(storefrontGroups);
    expect(retailerTotal).toBeGreaterThan(100);

    const [category] = categories;
    await app.carryOut(fetchCategoryBanners.start(category?.id ?? 0), fetchCategoryBanners);
    expect(app.getState().retailer.categoryBanners[category?.id ?? 0]).not.toHaveLength(0);
  });

  test('a category with an ampersand in its name is listed page after page, with each shop only once', async () => {
    const app = open();
    const list = (next?: number) =>
      app.carryOut(fetchRetailers.start({ categoryName: 'Home & Garden', page: next }), fetchRetailers);
    await list();
    const { page } = app.getState().retailer.retailers ?? {};
    expect(page?.totalElements).toBeGreaterThan(20);

    for (let next = 2; next <= (page?.totalPages ?? 0) + 1; next += 1) await list(next);
    const shops = app
      .getState()
      .retailer.retailers?.data.map(({ id, departmentId }) => `${id}-${departmentId}`);
    expect(new Set(shops).size).toBe(page?.totalElements);
    expect(app.requests).toHaveLength(page?.totalPages ?? 0);
    expect(Object.entries(app.requests[0]?.query ?? {})).toEqual([
      ['category-names', 'Home%20%26%20Garden'],
      ['include', 'vouchers'],
      ['limit', '20'],
      ['sort', 'popularity'],
    ]);
  });

  test('the filter drawer counts what its filters leave, and the results list it', async () => {
    const app = open();
    const filters = [{ value: LegacyRetailerFiltersEnum.LOW_FEES, checked: true }];
    await app.carryOut(fetchFilteredRetailersTotal.start({ filters }), fetchFilteredRetailersTotal);
    app.dispatch(setRetailerFilters(filters));
    await app.carryOut(fetchFilteredRetailers.start({ page: 1 }), fetchFilteredRetailers);
    await app.carryOut(fetchFilteredRetailers.start({ page: 2 }), fetchFilteredRetailers);

    const { filteredRetailers, filteredRetailersTotal, filteredRetailersPageInfo } = app.getState().retailer;
    expect(filteredRetailersTotal).toBeGreaterThan(20);
    expect(filteredRetailersPageInfo).toMatchObject({ number: 2, totalElements: filteredRetailersTotal });
    expect(filteredRetailers).toHaveLength(Math.min(40, filteredRetailersTotal ?? 0));
  });

  test('a retailer that was found and opened is offered again, with others like it', async () => {
    const app = open();
    await app.carryOut(fetchSearchRetailers.start('sole'), fetchSearchRetailers);
    const [found] = app.getState().retailer.searchRetailers?.list ?? [];
    const id = found?.id ?? 0;

    await app.carryOut(saveRecentlySearchedRetailer.start({ id }), fetchDynamicGroups);
    expect(app.getState().retailer.recentlySearchedRetailers).toMatchObject([{ id }]);

    await app.carryOut(fetchRecommendedSearch.start({ retailerId: id }), fetchRecommendedSearch);
    expect(app.getState().retailer.recommendedSearch).not.toHaveLength(0);
  });
});

test.each([
  ['a search for one letter', fetchSearchRetailers, fetchSearchRetailers.start('a')],
  ['a page past the last', fetchRetailers, fetchRetailers.start({ page: 3 })],
  ['a filtered list without a filter', fetchFilteredRetailers, fetchFilteredRetailers.start({ page: 1 })],
  ['a total that is known', fetchRetailersTotal, fetchRetailersTotal.start()],
  [
    'a filtered total without a filter',
    fetchFilteredRetailersTotal,
    fetchFilteredRetailersTotal.start({ filters: [] }),
  ],
])('%s sends no request, and ends at once', async (_, operation, action) => {
  const retailers = { data: [makeRetailer()], page: { number: 2, totalPages: 2, totalElements: 21 } };
  const app = start({ state: { retailer: { retailers, retailerTotal: 0 } } });
  app.dispatch(action);
  await app.until(operation.success);
  expect(app.getState().loading[operation.loadingKey]).toBe(false);
  expect(app.getState().retailer).toMatchObject({ retailers, retailerTotal: 0 });
  expect(app.requests).toHaveLength(0);
});

describe('the personalised lists', () => {
  const askedFor = async (stored: string | undefined, wanted?: ['SEARCHED']) => {
    if (stored) await keyValueStore.setItem(StorageKey.RECENTLY_SEARCHED_RETAILERS, stored);
    const app = start({ answers: { [DYNAMIC_GROUPS]: { data: {} } } });
    app.dispatch(fetchDynamicGroups.start(wanted));
    await app.until(fetchDynamicGroups.success);
    return app.requests[0]?.body;
  };
  const ALL = ['CONTINUE_SHOPPING', 'RECOMMENDED', 'SHOP_AGAIN', 'RECENTLY_PURCHASED'].map((type) => ({
    type,
  }));
  const searched = (...retailerIds: number[]) => ({ type: 'SEARCHED', params: { retailerIds } });
  const EIGHT = JSON.stringify([1, 2, 3, 4, 5, 6, 7, 8].map((id) => ({ id })));

  test.each([
    ['no shop was searched yet', undefined, ALL],
    ['the entry is damaged', '[{"id"', ALL],
    ['the entry is empty', '[]', [...ALL, searched()]],
    ['eight shops were searched, of which the newest five count', EIGHT, [...ALL, searched(8, 7, 6, 5, 4)]],
  ])('are all fetched when %s', async (_, stored, body) => {
    expect(await askedFor(stored)).toEqual(body);
  });

  test('can be fetched one by one', async () => {
    expect(await askedFor('[{"id":7}]', ['SEARCHED'])).toEqual([searched(7)]);
  });
});

test('a retailer that is opened once more becomes the newest of the searched ones', async () => {
  await keyValueStore.setItem(StorageKey.RECENTLY_SEARCHED_RETAILERS, '[{"id":3},{"id":7},{"id":9}]');
  const app = start({ answers: { [DYNAMIC_GROUPS]: { data: {} } } });
  app.dispatch(saveRecentlySearchedRetailer.start({ id: 7 }));
  await app.until(fetchDynamicGroups.success);
  expect(await keyValueStore.getItem(StorageKey.RECENTLY_SEARCHED_RETAILERS)).toBe(
    '[{"id":3},{"id":9},{"id":7}]',
  );
});

test('analytics learns only of the last of several quick searches, with its first fifteen results', async () => {
  jest.useFakeTimers();
  await initMixpanel(undefined, 'token');
  const names = Array.from({ length: 20 }, (_, index) => `Shop ${index + 1}`);
  const list = names.map((companyName, id) => makeRetailer({ id, companyName }));
  const app = start({
    answers: { [SEARCH]: ({ query }) => ({ data: { data: { list: query.search === 'shop' ? list : [] } } }) },
  });
  const search = async (term: string) => {
    app.dispatch(fetchSearchRetailers.start(term));
    await jest.advanceTimersByTimeAsync(1000);
  };
  await search('sh');
  await search('shop');
  await jest.advanceTimersByTimeAsync(2000);
  await search('x & y');
  await jest.advanceTimersByTimeAsync(2000);
  jest.useRealTimers();
  expect(told('analytics', 'track')).toEqual([
    [
      'search_with_results',
      {
        search_term: 'shop',
        total_results: 20,
        storefrontType: 'online',
        results: names.slice(0, 15).join(', '),
      },
    ],
    ['search_with_no_results', { search_term: 'x & y', storefrontType: 'online' }],
  ]);
});

test('recommendations leave out gift cards, whether their names are in capitals or not', async () => {
  const companies = ['Corner Shop', 'GIFT CARD Hub', 'The Gift Cards'];
  const data = companies.map((companyName, id) => ({ id, companyName }));
  const app = start({ answers: { 'GET /customer-api/v2/retailers/recommendations': { data } } });
  app.dispatch(fetchRecommendedSearch.start({ retailerId: 7 }));
  await app.until(fetchRecommendedSearch.success);
  expect(app.getState().retailer.recommendedSearch).toMatchObject([{ companyName: 'Corner Shop' }]);
});

test('one tab of the storefront can fail while the other is fetched', async () => {
  const app = start({
    answers: {
      'GET /customer-api/retailers/groups': ({ query }) =>
        query.storeType === 'instore'
          ? { status: 406, data: { error: {} } }
          : { data: { data: { groups: [] } } },
    },
  });
  app.dispatch(fetchRetailerGroups.start());
  app.dispatch(fetchInStoreRetailerGroups.start(StoresEnum.INSTORE));
  const { payload } = await app.until(fetchInStoreRetailerGroups.error);
  await app.until(fetchRetailerGroups.success);
  expect(payload).toMatchObject({ statusCode: 406 });
  expect(app.getState().retailer.storefrontInStoreGroups).toBeUndefined();
});

test('a list that never arrives ends in an error without a status', async () => {
  const app = start({ answers: { [RETAILERS]: 'no answer' } });
  app.dispatch(fetchRetailers.start({ 'lower-fees': true }));
  const { payload } = await app.until(fetchRetailers.error);
  expect(payload).toMatchObject({ cause: 'Network Error', statusCode: undefined });
});
