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

/** A double tap is over. */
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
])('"%s" takes no double tap, is sent once, told, and leads back', async (button, approved, told) => {
  const { user, requests, navigation } = await openAt('Railwren', { data: {} });
  await user.press(screen.getByRole('button', { name: button }));
  expect(requests).toEqual([]);
  await settle();
  await user.press(screen.getByRole('button', { name: button }));
  await screen.findByText(told);
  expect(requests.map(({ body }) => body)).toEqual([{ secure3DActionId: 'Railwren', approved }]);
  expect(navigation.goBack).not.toHaveBeenCalled();
  await user.press(screen.getByRole('button', { name: 'Continue' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a decision that was refused can be taken again, or left', async () => {
  const { user, navigation } = await openAt('Railwren', { status: 404, data: {} });
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  await settle();
  await user.press(screen.getByRole('button', { name: 'Approve payment' }));
  expect(await screen.findByRole('button', { name: 'Approve payment' })).toBeEnabled();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('a purchase that comes while another one is decided waits for its own decision', async () => {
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
  expect(navigation.goBack).not.toHaveBeenCalled();
  expect(await screen.findByText('Bytemoor')).toBeVisible();
  await settle();
  expect(screen.getByRole('button', { name: 'Approve payment' })).toBeEnabled();
});
