import { screen } from '@testing-library/react-native';
import { addDays, format } from 'date-fns';
import { CountryCode } from '@/shared/domain/country';
import type { Instalment, Transaction } from '@/shared/domain/customerRecords';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { PaymentEntry } from './PaymentEntry';

const inDays = (days: number) => format(addDays(new Date(), days), 'yyyy-MM-dd');
const dayName = (days: number) => format(addDays(new Date(), days), 'eeee');

const schedule = (...fields: Partial<Instalment>[]) =>
  fields.map((each, index) => makeInstalment({ scheduleNumber: index + 1, ...each }));
const paid = { paymentStatusId: 2, paymentDate: inDays(-11) } as const;
const due = (days: number, more: Partial<Instalment> = {}) => ({ paymentDate: inDays(days), ...more });

/** What the row says of the payments, in the order in which it is read out. */
function readOut() {
  const icons = screen.queryAllByLabelText(/./).map(({ props }) => props.accessibilityLabel);
  const texts = ['full-refund-block', 'partial-refund-block', 'status-text'].map((id) =>
    screen.queryByTestId(id),
  );
  return [...icons, ...texts.flatMap((text) => text?.props.children ?? [])];
}

test.each<[string, Partial<Transaction>, string[]]>([
  [
    'has a payment due in three days',
    { paymentSchedule: schedule(paid, paid, due(3), due(17)) },
    ['Paid', 'Paid', 'Payment due soon', 'Payment due later', `Next payment on ${dayName(3)}`],
  ],
  [
    'has a payment due today',
    { paymentSchedule: schedule(paid, due(0)) },
    ['Paid', 'Payment due soon', 'Next payment due today'],
  ],
  [
    'has a payment due in a week',
    { paymentSchedule: schedule(paid, due(7), due(21, { origPaymentDate: inDays(17) })) },
    ['Paid', 'Payment due soon', 'Payment snoozed', 'Next payment in 7 days'],
  ],
  [
    'has a missed payment',
    { paymentSchedule: schedule(paid, due(-2, { missedPayment: true }), due(12)) },
    ['Paid', 'Payment missed', 'Payment due later'],
  ],
  ['was paid at once', { purchaseType: 'VARBO_NOW', paymentSchedule: schedule(paid, paid) }, ['Paid']],
  [
    'was refunded in part',
    {
      status: 'PARTIAL_REFUNDED',
      returnDetails: [10.1, 20.2].map((amount) => ({ amount, transactionDate: '2026-03-05' })),
      paymentSchedule: schedule(paid, due(9), { paymentStatusId: 4 }),
    },
    ['Paid', 'Payment due later', 'Cancelled', 'Return of £30.30', 'Next payment in 9 days'],
  ],
  [
    'was refunded',
    { status: 'REFUNDED', returnAmount: 100, paymentSchedule: schedule({ paymentStatusId: 3 }) },
    ['Refunded', 'Return of £100.00'],
  ],
  ['has no payment schedule', {}, []],
])('screen readers get the right description of a purchase that %s', async (_, fields, expected) => {
  await render(<PaymentEntry transaction={makeTransaction(fields)} />);
  expect(readOut()).toEqual(expected);
});

test('a tap on "Snooze me" only snoozes the purchase, and a tap beside it only opens it', async () => {
  const transaction = makeTransaction({ displayName: undefined });
  const onPress = jest.fn();
  const onSnooze = jest.fn();
  const state = { spend: { snoozeAllowedTransactions: { [transaction.gpsTransactionId]: true } } };
  const { user, rerender } = await render(
    <PaymentEntry transaction={transaction} onPress={onPress} onSnooze={onSnooze} />,
    { state },
  );
  await user.press(screen.getByRole('button', { name: 'Snooze me' }));
  expect([onSnooze.mock.calls, onPress.mock.calls]).toEqual([[[transaction]], []]);
  await user.press(screen.getByText('Varbo Anywhere'));
  expect([onSnooze.mock.calls, onPress.mock.calls]).toEqual([[[transaction]], [[transaction]]]);

  await rerender(<PaymentEntry transaction={transaction} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each<[string, Partial<Transaction>, string | null]>([
  ['paid automatically', { paymentSchedule: schedule({ skipAutoDeduct: false }) }, 'Auto Billing enabled'],
  ['paid by hand', { paymentSchedule: schedule({ skipAutoDeduct: true }) }, 'Auto Billing disabled'],
  ['paid at once', { purchaseType: 'VARBO_NOW' }, null],
])('in the US the Auto Billing label is right for a purchase that is %s', async (_, fields, expected) => {
  await render(<PaymentEntry transaction={makeTransaction(fields)} />, {
    state: { app: { country: CountryCode.US } },
  });
  expect(screen.queryByText(/Auto Billing/)?.props.children ?? null).toBe(expected);
});
