import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { toast } from '@/shared/device/toast';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentStatusID } from '@/shared/domain/payment';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { SnoozeBottomSheet } from './SnoozeBottomSheet';

/** A purchase with four payments, a fortnight apart from 2 March. The first `paid` of them are paid. */
function purchase(paid: number, gpsTransactionId = '7'): Transaction {
  const paymentSchedule = [2, 16, 30, 44].map((day, index) =>
    makeInstalment({
      scheduleNumber: index + 1,
      paymentDate: new Date(2031, 2, day, 12).toISOString(),
      ...(index < paid && { paymentStatusId: PaymentStatusID.PAID, paymentReceivedDate: '2031-03-02' }),
    }),
  );
  return makeTransaction({ gpsTransactionId, paymentSchedule });
}

function Host({ purchases }: { purchases: Transaction[] }) {
  const { sheetModalRef, handleOpen } = useBottomSheetModalBehaviour();
  const [chosen, setChosen] = useState<Transaction>();
  const open = (transaction: Transaction) => {
    setChosen(transaction);
    handleOpen();
  };
  return (
    <>
      {purchases.map((each) => (
        <Button key={each.gpsTransactionId} title={each.gpsTransactionId} onPress={() => open(each)} />
      ))}
      <SnoozeBottomSheet
        ref={sheetModalRef}
        transaction={chosen}
        trackingScreenName={TrackingScreenName.PURCHASE_ALL}
      />
    </>
  );
}

const show = (...purchases: Transaction[]) =>
  render(<Host purchases={purchases} />, {
    state: { spend: { snoozePriorConfig: { snoozeEnabled: true, fee: 2, rcaSigned: true } } },
  });

const { start, success, error } = postSnoozePayment;

type App = Awaited<ReturnType<typeof show>>;

/** One tap after the other, none of them a double tap. */
async function press({ user }: App, ...texts: string[]) {
  for (const text of texts) {
    await user.press(screen.getByText(text));
    await act(async () => jest.advanceTimersByTime(500));
  }
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test('everything is offered first, then the next payment alone, each with its new date', async () => {
  const app = await show(purchase(1));
  await press(app, '7');
  expect(screen.getByText('Your new due date will be 17 April.')).toBeVisible();
  expect(screen.getByText(/all remaining payments by four days for a £2.00 fee/)).toBeVisible();

  await press(app, 'Snooze next instalment');
  expect(screen.getByText(/your second payment .* for free. .* 20 March\./)).toBeVisible();
  await press(app, 'Snooze now');
  expect(app.actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: false }));
});

test('a double tap on what opens the sheet, or changes the offer, snoozes nothing', async () => {
  const { user, actions } = await show(purchase(1));
  for (const text of ['7', 'Snooze everything', 'Snooze next instalment', 'Snooze now']) {
    await user.press(screen.getByText(text));
  }
  expect(actions).toEqual([]);
});

test('the last payment is moved for the fee, and what came of it is gone at the next opening', async () => {
  await initMixpanel(undefined, 'token');
  const app = await show(purchase(3));
  await press(app, '7');
  expect(screen.getByText(/your final payment by four days for a £2.00 fee/)).toBeVisible();
  await press(app, 'Snooze now');
  expect(app.actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: true }));

  await act(async () => app.dispatch(success({})));
  // The second tap of a double tap on "Snooze now".
  await press(app, 'Got it');
  expect(screen.getByText('Payment of £2.00 successful.')).toBeVisible();
  await press(app, 'Got it');
  const events = told('analytics', 'track').map(([name]) => name);
  expect(events).toEqual(
    ['snooze_now', 'got_it', 'snooze_modal_dismissed'].map((name) => `purchase_all_${name}`),
  );
  await press(app, '7');
  expect(screen.getByText('Snooze now')).toBeVisible();
});

test.each([
  ['snooze-modal-error-insufficient-funds', { errorCode: 'E1015', serverError: true }],
  ['snooze-modal-error', { serverError: false }],
  ['snooze-modal-error-generic', { serverError: true }],
])('a failure is told as what it is: %s', async (testID, additionalData) => {
  const app = await show(purchase(1));
  await press(app, '7', 'Snooze everything');
  await act(async () => app.dispatch(error({ message: '', additionalData })));
  expect(screen.getByTestId(testID)).toBeVisible();
});

test.each([
  ['success', success({}), 'Payment of £2.00 successful.'],
  ['error', error({ message: '', additionalData: { errorCode: 'E1015' } }), /enough in your bank account/],
  ['error', error({ message: '', additionalData: { serverError: true } }), /^Something went wrong/],
] as const)('who closes the sheet meanwhile reads the same in a toast: %s', async (kind, end, text) => {
  const told = jest.spyOn(toast, kind).mockReturnValue();
  const app = await show(purchase(1), purchase(1, '8'));
  await press(app, '7', 'Snooze everything');
  await app.leave();
  // The sheet of another purchase waits too, but doesn't show this outcome as its own.
  await press(app, '8');
  expect(screen.getByTestId('loading-indicator')).toBeVisible();
  await act(async () => app.dispatch(end));
  expect(told.mock.calls).toEqual([[expect.stringMatching(text)]]);
  expect(screen.getByText('Snooze everything')).toBeEnabled();
});
