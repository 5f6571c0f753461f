import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { initMixpanel } from '@/app/services/analytics';
import { told } from '@/platform/journal';
import { toast } from '@/shared/device/toast';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentStatusID } from '@/shared/domain/payment';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { useBottomSheetModalBehaviour } from '@/shared/ui/overlays/useBottomSheetModalBehaviour';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { SnoozeBottomSheet } from './SnoozeBottomSheet';

/** Four payments, a fortnight apart from 2 March; so many of them are paid. */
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

test('everything is offered first, then the next payment alone, each with its new date', async () => {
  const { user, actions } = await show(purchase(1));
  await user.press(screen.getByText('7'));
  expect(screen.getByText('Your new due date will be 17 April.')).toBeVisible();
  expect(screen.getByText(/all remaining payments by four days for a £2.00 fee/)).toBeVisible();

  await user.press(screen.getByText('Snooze next instalment'));
  expect(screen.getByText(/your second payment .* for free. .* 20 March\./)).toBeVisible();
  await user.press(screen.getByText('Snooze now'));
  expect(actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: false }));
});

test('the last payment is moved for the fee, and what came of it is gone at the next opening', async () => {
  await initMixpanel(undefined, 'token');
  const { user, actions, dispatch } = await show(purchase(3));
  await user.press(screen.getByText('7'));
  expect(screen.getByText(/your final payment by four days for a £2.00 fee/)).toBeVisible();
  await user.press(screen.getByText('Snooze now'));
  expect(actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: true }));

  await act(async () => dispatch(success({})));
  expect(screen.getByText('Payment of £2.00 successful.')).toBeVisible();
  await user.press(screen.getByText('Got it'));
  const events = told('analytics', 'track').map(([name]) => name);
  expect(events).toEqual(
    ['snooze_now', 'got_it', 'snooze_modal_dismissed'].map((name) => `purchase_all_${name}`),
  );
  await user.press(screen.getByText('7'));
  expect(screen.getByText('Snooze now')).toBeVisible();
});

test.each([
  ['snooze-modal-error-insufficient-funds', { errorCode: 'E1015', serverError: true }],
  ['snooze-modal-error', { serverError: false }],
  ['snooze-modal-error-generic', { serverError: true }],
])('a failure is told as what it is: %s', async (testID, additionalData) => {
  const { user, dispatch } = await show(purchase(1));
  await user.press(screen.getByText('7'));
  await user.press(screen.getByText('Snooze everything'));
  await act(async () => dispatch(error({ message: '', additionalData })));
  expect(screen.getByTestId(testID)).toBeVisible();
});

test('who closes the sheet meanwhile hears of the end, which is not taken for that of another purchase', async () => {
  const told = jest.spyOn(toast, 'error').mockReturnValue();
  const { user, dispatch, leave } = await show(purchase(1), purchase(1, '8'));
  await user.press(screen.getByText('7'));
  await user.press(screen.getByText('Snooze everything'));
  await leave();
  await user.press(screen.getByText('8'));
  expect(screen.getByTestId('loading-indicator')).toBeVisible();
  await act(async () => dispatch(error({ message: '' })));
  expect(told).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Snooze everything')).toBeEnabled();
});
