import { act, screen } from '@testing-library/react-native';
import { watchInitSagas } from '@/app/startup/initSagas';
import { useRetailerStorefrontCard } from '@/domains/storefront/rows/useRetailerStorefrontCard';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { fetchCustomerSpend, resetStorefront } from '@/state/customer/actions';
import { fetchInStoreRetailerGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { DashboardScreen } from './DashboardScreen';

jest.mock('@/domains/storefront/rows/useRetailerStorefrontCard', () => {
  const { useRetailerStorefrontCard } = jest.requireActual(
    '@/domains/storefront/rows/useRetailerStorefrontCard',
  );
  return { useRetailerStorefrontCard: jest.fn(useRetailerStorefrontCard) };
});

const flags = {
  [BooleanFlag.IN_STORE_STOREFRONT]: true,
  [BooleanFlag.ANYWHERE_STOREFRONT_ENABLED]: true,
  [BooleanFlag.STOREFRONT_FILTER_PILLS]: true,
  [BooleanFlag.STOREFRONT_RETAILER_FILTER]: true,
};
const groupsWith = (companyName: string): StorefrontGroup[] => [
  {
    groupType: 'PORTRAIT_LOGO',
    groupName: 'No fees this week',
    retailerList: [makeRetailer({ id: 7, departmentId: 2, storeType: 'both', companyName })],
  },
];

async function openDashboard() {
  const app = await render(<DashboardScreen />, { sagas: [watchInitSagas], state: { flags } });
  const tell = (...ends: Parameters<typeof app.dispatch>[0][]) =>
    act(async () => {
      for (const end of ends) app.dispatch(end);
    });
  const press = (role: 'tab' | 'button', name: string | RegExp) =>
    app.user.press(screen.getAllByRole(role, { name })[0] as never);
  return { ...app, tell, press };
}

const fetched = [
  fetchRetailerGroups.success(groupsWith('Webshop')),
  fetchInStoreRetailerGroups.success(groupsWith('Corner Shop')),
];

test('a shop that is opened from the in-store tab is opened for a purchase in the store', async () => {
  const { tell, press, getState, navigation } = await openDashboard();
  await tell(...fetched);
  await press('tab', 'In-Store');
  expect(screen.queryByText('Webshop')).toBeNull();
  await press('button', /Corner Shop/);
  expect(getState().customer.storefrontStore).toBe('instore');
  const params = { retailerId: 7, departmentId: 2, isVarboAnywhere: false, storefront: 'instore' };
  expect(navigation.navigate).toHaveBeenCalledWith('ECJStack', { screen: 'RetailerAnywhere', params });
});

test('switching between the tabs does not redraw the shops', async () => {
  const { tell, press } = await openDashboard();
  await tell(...fetched);
  await press('tab', 'In-Store');
  const drawn = jest.mocked(useRetailerStorefrontCard).mock.calls.length;
  expect(drawn).toBeGreaterThan(0);
  await press('tab', 'Online');
  await press('tab', 'In-Store');
  expect(useRetailerStorefrontCard).toHaveBeenCalledTimes(drawn);
});

test.each([
  ['the search', 'Search retailers...', 'SearchRetailersScreen'],
  ['a purchase anywhere', 'Varbo Anywhere', 'ECJStack'],
])('%s opens for the tab that was in front', async (_, name, route) => {
  const { tell, press, getState, navigation } = await openDashboard();
  await tell(...fetched);
  await press('tab', 'In-Store');
  expect(getState().customer.storefrontStore).toBe('online');
  await press('button', name);
  expect(getState().customer.storefrontStore).toBe('instore');
  expect(navigation.navigate).toHaveBeenCalledWith(route, expect.anything());
});

test('the filters and the shortcuts can only be used on the online tab', async () => {
  const { tell, press } = await openDashboard();
  await tell(...fetched);
  const inReach = () =>
    ['Filter', 'Categories', 'Vouchers'].filter(
      (name) => screen.queryAllByRole('button', { name }).length > 0,
    );
  expect(inReach()).toHaveLength(3);
  await press('tab', 'In-Store');
  expect(inReach()).toEqual([]);
  // What a press on the Shop tab does while it is open.
  await tell(resetStorefront(true));
  expect(inReach()).toHaveLength(3);
});

test('if nothing could be fetched, one press tries again for both tabs and the credit limit', async () => {
  const { tell, press, actions } = await openDashboard();
  const failure = { message: 'Sorry' };
  await press('tab', 'In-Store');
  await tell(fetchRetailerGroups.error(failure), fetchInStoreRetailerGroups.error(failure));
  actions.length = 0;
  await press('button', 'Try again');
  expect(actions).toContainEqual(fetchInStoreRetailerGroups.start('instore'));
  expect(actions).toContainEqual(fetchCustomerSpend.start());
  await press('tab', 'Online');
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});
