import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { StoresEnum } from '@/state/customer/types';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { TabNavigator } from './TabNavigator';

jest.mock('../lazyScreen');

async function start() {
  const customerDetails = makeCustomerDetails({ openBankingAccountAccessExpiring: true });
  const app = await render(
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef}>
        <TabNavigator />
      </NavigationContainer>
    </NavigationIndependentTree>,
    { state: { customer: { customerDetails, storefrontStore: StoresEnum.INSTORE } } },
  );
  const tab = (name: string) => screen.getByTestId(`${name}-tab-button`);
  const press = async (name: string) => {
    await app.user.press(tab(name));
    // The tab's page opens one frame after the press.
    await act(() => new Promise<void>((resolve) => setTimeout(resolve, 50)));
  };
  return { ...app, press, tab };
}

const inFront = () => navigationRef.getCurrentRoute()?.name;

test('a tab opens with a tap, not with a long press, and both are reported', async () => {
  await initMixpanel(undefined, 'token');
  const { press, tab, user } = await start();
  clearJournal();
  await user.longPress(tab('help'));
  expect(inFront()).toBe(RouteNames.DASHBOARD);
  await press('help');
  expect(inFront()).toBe(RouteNames.HELP);
  expect(tab('help')).toBeSelected();
  const event = ['bottom_tab_bar', { event_type: 'button_tap', route_name: 'HelpStack' }];
  expect(told('analytics', 'track').filter(([name]) => name === 'bottom_tab_bar')).toEqual([event, event]);
});

test('a press on Shop opens the tab, or takes the storefront back to its start if the tab is open', async () => {
  const { press, getState } = await start();
  await press('help');
  await press('shop');
  expect(getState().customer.storefrontStore).toBe(StoresEnum.INSTORE);
  await press('shop');
  expect(getState().customer).toMatchObject({
    storefrontStore: StoresEnum.ONLINE,
    resetStorefront: true,
  });
});

test('My Account has a red dot if access to a bank account runs out soon, except while the tab is open', async () => {
  const { press } = await start();
  expect(screen.getAllByTestId('tab-news')).toHaveLength(1);
  await press('account');
  expect(screen.queryByTestId('tab-news')).toBeNull();
});
