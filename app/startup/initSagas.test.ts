import {
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchTransactionDetail,
  fetchUnmatchedRefunds,
} from '@/state/customer/actions';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import { fetchStartupData, refreshStartupData } from '@/state/init';
import {
  fetchDynamicGroups,
  fetchInStoreRetailerGroups,
  fetchRetailerCategories,
  fetchRetailerGroups,
} from '@/state/retailer/actions';
import { startSagas } from '@/testing/startSagas';
import { watchInitSagas } from './initSagas';

const needed = [
  fetchCustomerSpend,
  fetchCustomerPlan,
  fetchTransactionDetail,
  fetchDynamicGroups,
  fetchRetailerGroups,
  fetchUnmatchedRefunds,
  fetchRetailerCategories,
];

test('start-up data is complete once all but the in-store groups is there, even if the flags come last', async () => {
  const app = startSagas([watchInitSagas]);
  app.dispatch(fetchStartupData.start());
  for (const { success } of needed) app.dispatch({ type: success.type });
  expect(app.getState().loading[fetchStartupData.loadingKey]).toBe(true);
  app.dispatch(fetchFeatureFlagsIdentify.success());
  await app.until(fetchStartupData.success);
  expect(app.getState().auth.lastStartupTimestamp).toBeGreaterThan(0);
});

test.each([fetchCustomerSpend, fetchInStoreRetailerGroups])(
  'a failed fetch fails the start-up data',
  async ({ error }) => {
    const app = startSagas([watchInitSagas]);
    app.dispatch(fetchStartupData.start());
    app.dispatch({ type: error.type });
    app.dispatch(fetchFeatureFlagsIdentify.success());
    await app.until(fetchStartupData.error);
    expect(app.getState().auth.lastStartupTimestamp).toBe(0);
  },
);

test.each([
  ['the first return to the app on a new day fetches the storefront again', 0, true],
  ['a later return on the same day keeps the storefront', Math.floor(Date.now() / 1000), false],
])('%s', (_, lastStartupTimestamp, isFetched) => {
  const app = startSagas([watchInitSagas], { state: { auth: { lastStartupTimestamp } } });
  app.dispatch(refreshStartupData.start());
  const types = app.actions.map(({ type }) => type);
  expect(types).toContain(fetchCustomerPlan.start.type);
  expect(types.includes(fetchRetailerGroups.start.type)).toBe(isFetched);
});
