import {
  CommonActions,
  createNavigationContainerRef,
  NavigationContainer,
  NavigationIndependentTree,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, screen } from '@testing-library/react-native';
import { MessageBridge } from '@/i18n/callConfig';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { VarboExpressPurchaseApprovalScreen } from './VarboExpressPurchaseApprovalScreen';

const DECIDE = 'POST /customer-api/3ds/customer-decisions';
const purchaseAt = (merchantName: string) => ({
  secure3DActionId: merchantName,
  merchantName,
  transactionAmount: 24,
  transactionCurrency: 'GBP',
});

/** Waits until a tap no longer counts as part of a double tap. */
const settle = () => act(() => jest.advanceTimersByTimeAsync(500));

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

const openAt = (merchantName: string, answer: GivenAnswers[string]) =>
  render(
    <MessageBridge>
      <VarboExpressPurchaseApprovalScreen />
    </MessageBridge>,
    { params: purchaseAt(merchantName), sagas: [watchSpendSagas], answers: { [DECIDE]: answer } },
  );

test.each([
  ['Approve payment', true, 'You can now return to Railwren.'],
  [
    'Cancel payment',
    false,
    'If you cancelled this payment by accident, you can go back to Railwren and try again.',
  ],
])('"%s" ignores a double tap, sends one decision and leads back', async (button, approved, told) => {
  const { user, requests, navigation } = await openAt('Railwren', { data: {} });
  await user.press(screen.getByRole('button', { name: button }));
  expect(requests).toEqual([]);
  await settle();
  await user.press(screen.getByRole('button', { name: button }));
  await screen.findByText(told);
  expect(requests.map(({ body }) => body)).toEqual([{ secure3DActionId: 'Railwren', approved }]);
  expect(navigation.dispatch).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
});

const Stack = createStackNavigator();
const Shop = () => null;

test('"Continue" closes the approval, but not a screen that a push has opened meanwhile', async () => {
  const stack = createNavigationContainerRef();
  const routes = () => stack.getRootState()?.routes.map(({ name }) => name);
  const approval = { name: 'Approval', params: purchaseAt('Railwren') };
  const { user } = await render(
    <MessageBridge>
      <NavigationIndependentTree>
        <NavigationContainer ref={stack} initialState={{ routes: [{ name: 'Home' }, approval] }}>
          <Stack.Navigator screenOptions={{ animation: 'none' }}>
            <Stack.Screen name="Home" component={Shop} />
            <Stack.Screen name="Approval" component={VarboExpressPurchaseApprovalScreen} />
            <Stack.Screen name="Shop" component={Shop} />
          </Stack.Navigator>
        </NavigationContainer>
      </NavigationIndependentTree>
    </MessageBridge>,
    { sagas: [watchSpendSagas], answers: { [DECIDE]: { data: {} } } },
  );
  await settle();
  await user.press(screen.getByRole('button', { name: 'Approve payment' }));
  await screen.findByText('Payment approved');
  await act(() => stack.dispatch(CommonActions.navigate('Shop')));
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(routes()).toEqual(['Home', 'Shop']);
});

test('after a decision that the back end refused, the customer can try again or close the screen', async () => {
  const { user, navigation } = await openAt('Railwren', { status: 404, data: {} });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await settle();
  await user.press(screen.getByRole('button', { name: 'Approve payment' }));
  expect(await screen.findByRole('button', { name: 'Approve payment' })).toBeEnabled();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a purchase that arrives while another one is being approved waits for its own decision', async () => {
  let answer = (_: GivenAnswer) => {};
  const decision = new Promise<GivenAnswer>((resolve) => {
    answer = resolve;
  });
  const { user, navigation, route, rerender } = await openAt('Railwren', () => decision);
  await settle();
  await user.press(screen.getByRole('button', { name: 'Approve payment' }));
  expect(screen.getByRole('button', { name: 'Cancel payment' })).toBeDisabled();

  route.params = purchaseAt('Bytemoor');
  await rerender(
    <MessageBridge>
      <VarboExpressPurchaseApprovalScreen />
    </MessageBridge>,
  );
  await act(async () => answer({ data: {} }));
  await screen.findByText('You can now return to Railwren.');
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(navigation.dispatch).not.toHaveBeenCalled();
  expect(await screen.findByText('Bytemoor')).toBeVisible();
  await settle();
  expect(screen.getByRole('button', { name: 'Approve payment' })).toBeEnabled();
});
