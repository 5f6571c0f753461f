import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { navigate, navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { Target } from '@/shared/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { render } from '@/testing/render';
import { AccountNavigator } from './AccountNavigator';

jest.mock('../lazyScreen');

const forPayment = { navigatedFrom: RouteNames.PAYMENT_DETAILS };

test.each<[string, Target, { hasActivePaymentCard?: boolean; activeWallet?: 'google' }]>([
  ['Add Debit Card', [RouteNames.ADD_DEBIT_CARD], {}],
  ['Update Debit Card', [RouteNames.ADD_DEBIT_CARD], { hasActivePaymentCard: true }],
  ['Confirm Debit Card', [RouteNames.ADD_DEBIT_CARD, forPayment], { hasActivePaymentCard: true }],
  ['Wallet Default', [RouteNames.VARBO_UNLOCKED], {}],
  ['Google Pay Default', [RouteNames.VARBO_UNLOCKED], { activeWallet: 'google' }],
])('"%s" is the title of %j with %j', async (title, target, { hasActivePaymentCard, activeWallet }) => {
  await render(
    <NavigationIndependentTree>
      <NavigationContainer ref={navigationRef}>
        <AccountNavigator />
      </NavigationContainer>
    </NavigationIndependentTree>,
    {
      state: {
        customer: { customerSpend: { hasActivePaymentCard } as CustomerSpend },
        settings: { cardPushStatus: { activeWallet } as RootState['settings']['cardPushStatus'] },
      },
    },
  );
  await act(() => navigate(...target));
  expect(screen.getByText(title)).toBeOnTheScreen();
});
