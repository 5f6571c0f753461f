import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { findCustomer } from '@/sandbox/state';
import { openIntercomChat } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { PaymentHelpScreen } from './PaymentHelpScreen';

jest.mock('@/platform/flashMessage');

function open(email: string, shop: string) {
  const { sandbox, state, answers } = signInAs(email);
  const purchases = findCustomer(sandbox.state, email)?.purchases ?? [];
  const transactionId = purchases.find(({ retailerName }) => retailerName === shop)?.id;
  return render(<PaymentHelpScreen />, {
    sagas: [watchSpendSagas],
    params: { transactionId },
    state,
    answers,
  });
}

test.each([
  ['chloe', 'Alder & Wren', ['cant-afford', 'expecting-refund', 'need-refund', 'dispute', 'fraud']],
  ['niamh', 'Dewfield', ['cant-afford', 'expecting-refund', 'need-refund', 'dispute', 'fraud']],
  ['amelia', 'Stridewell', ['issue-with-refund', 'cant-afford', 'dispute', 'fraud']],
  ['amelia', 'Slow Kettle', ['expecting-refund', 'need-refund', 'dispute', 'fraud']],
  ['olivia', 'Lapwise', ['expecting-refund', 'general-help']],
])('%s gets the help that fits the purchase at %s', async (name, shop, options) => {
  await open(`${name}@varbo.example`, shop);
  await screen.findByText(shop);
  const shown = screen.getAllByTestId(/-support$/).map(({ props }) => props.testID);
  expect(shown).toEqual(options.map((option) => `${option}-support`));
  expect(screen.getByTestId('payment-total')).toBeVisible();
  expect(screen.queryByTestId('payment-remaining-amount')).toBeNull();
});

test('in Ireland "Report fraud" opens a chat with the fraud team, and "Read on" a web page', async () => {
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const { user, actions } = await open('niamh@varbo.example', 'Dewfield');
  await user.press(await screen.findByText('Report fraud'));
  const { payload } = actions.find(openIntercomChat.match) ?? {};
  expect(payload).toMatchObject({ fraud_support_requested: true, dispute_support_requested: false });
  expect(payload?.fraud_support_requested_at).toBeCloseTo(Date.now() / 1000, -2);

  await user.press(screen.getByText('Read on'));
  expect(opened).toHaveBeenCalledWith(expect.stringMatching(/\/help\/gb$/));
});
