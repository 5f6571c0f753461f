import { act, screen, waitForElementToBeRemoved } from '@testing-library/react-native';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { CountryCode } from '@/shared/domain/country';
import type { Instalment, Transaction } from '@/shared/domain/customerRecords';
import { AgreementType } from '@/shared/domain/purchase';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { AutoBillingPreferenceScreen } from './AutoBillingPreferenceScreen';
import { AutoBillingToggle } from './AutoBillingToggle';

jest.mock('@/platform/flashMessage');

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();

const purchase = (instalment: Partial<Instalment>, fields: Partial<Transaction> = {}) =>
  makeTransaction({ paymentSchedule: [makeInstalment(instalment)], ...fields });

const show = (transaction: Transaction) =>
  render(<AutoBillingToggle transaction={transaction} />, {
    state: { app: { country: CountryCode.US }, spend: { currentTransactionId: 'purchase-1' } },
  });

test.each<[string, boolean, Transaction]>([
  ['a payment is due in two days', true, purchase({ nextPayment: true, paymentDate: inDays(2) })],
  ['a payment is due tomorrow', false, purchase({ nextPayment: true, paymentDate: inDays(1) })],
  ['a payment was missed two days ago', true, purchase({ missedPayment: true, paymentDate: inDays(-2) })],
  ['a payment was missed yesterday', false, purchase({ missedPayment: true, paymentDate: inDays(-1) })],
  ['nothing is left to pay', false, purchase({ paymentDate: inDays(9) }, { owingAmount: 0 })],
])('when %s, Auto Billing can be changed: %p', async (_, isPossible, transaction) => {
  await show(transaction);
  const toggle = screen.getByTestId('auto-billing-toggle');
  expect(toggle).toBeChecked();
  if (isPossible) expect(toggle).toBeEnabled();
  else expect(toggle).toBeDisabled();
});

test('switching Auto Billing on sends a signature, and its dialog stays until the purchase is updated', async () => {
  const { user, dispatch, actions } = await show(
    purchase({ nextPayment: true, paymentDate: inDays(9), skipAutoDeduct: true }),
  );
  await user.press(screen.getByTestId('auto-billing-toggle'));
  await user.press(screen.getByText('Switch Auto Billing on'));
  const gpsTransactionId = 'purchase-1';
  const signature = { agreementType: AgreementType.US_CPA, version: '1.0.0' };
  expect(actions.at(-1)).toEqual(
    toggleAutoBilling.start({ gpsTransactionId, skipAutoDeduct: false, signature }),
  );

  await act(async () => {
    dispatch(toggleAutoBilling.success());
    dispatch(fetchTransactionDetails.start({ gpsTransactionId }));
  });
  expect(screen.getByTestId('loading-indicator')).toBeOnTheScreen();
  await act(async () => dispatch(fetchTransactionDetails.error()));
  await waitForElementToBeRemoved(() => screen.queryByTestId('auto-billing-modal'));
});

test('the switch for all purchases shows only what the back end has confirmed', async () => {
  const settingName = 'AUTO_BILLING_ENABLED';
  const answers = [{ status: 400, data: {} }, { data: { settingName, value: 'true' } }];
  const settings = [{ status: 500, data: {} }, { data: [] }];
  const { user } = await render(<AutoBillingPreferenceScreen />, {
    sagas: [watchSettingsSagas],
    answers: {
      'GET /customer-api/v3/setting': () => settings.shift() ?? {},
      'POST /customer-api/v3/setting': () => answers.shift() ?? {},
    },
  });
  await user.press(await screen.findByText('Try again'));
  expect(await screen.findByText('Auto Billing disabled')).toBeVisible();
  const switchOn = async () => {
    await user.press(screen.getByTestId('auto-billing-master-toggle'));
    await user.press(screen.getByText('Switch Auto Billing on'));
  };
  await switchOn();
  await user.press(await screen.findByText('Got it'));
  expect(await screen.findByText('Auto Billing disabled')).toBeVisible();
  await switchOn();
  expect(await screen.findByText('Auto Billing enabled')).toBeVisible();
  expect(screen.getByTestId('auto-billing-master-toggle')).toBeChecked();
});
