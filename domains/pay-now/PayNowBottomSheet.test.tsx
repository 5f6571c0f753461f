import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { DebitCard, Transaction } from '@/shared/domain/customerRecords';
import { PaymentOptions, PaymentOptionsMultiple, PaymentStatusID } from '@/shared/domain/payment';
import { fetchDebitCardDetails, fetchTransactionHistory, setIdvRequired } from '@/state/customer/actions';
import {
  setPayNow3dsChallenge,
  setPayNow3dsChallengeResult,
  setPayNowLoading,
  setPayNowModalOpened,
  setPayNowOptionSelected,
} from '@/state/spend/payNow/actions';
import { SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { PayNowBottomSheet } from './PayNowBottomSheet';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

const MISSED = { missedPayment: true };
const PAID = { paymentStatusId: PaymentStatusID.PAID, paymentReceivedDate: '2026-03-02' };

const purchase = (gpsTransactionId: string, isLast = false) =>
  makeTransaction({
    gpsTransactionId,
    owingAmount: isLast ? 25 : 1234,
    paymentSchedule: (isLast ? [PAID, PAID, PAID, { nextPayment: true }] : [MISSED, {}, {}, {}]).map(
      makeInstalment,
    ),
  });

function Host({ name, transaction }: { name: string; transaction?: Transaction }) {
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  return (
    <>
      <Button title={name} onPress={handleOpen} />
      <PayNowBottomSheet
        ref={sheetModalRef}
        transaction={transaction}
        onOpen={handleOpen}
        onClose={handleClose}
      />
    </>
  );
}

async function show(...purchases: Transaction[]) {
  const app = await render(
    <>
      {purchases.map((each) => (
        <Host key={each.gpsTransactionId} name={each.gpsTransactionId} transaction={each} />
      ))}
      <Host name={SEVERAL_PURCHASES} />
    </>,
    {
      state: {
        flags: { [BooleanFlag.CUSTOM_PAYMENTS]: true },
        customer: {
          transactionHistory: { openTransaction: purchases },
          customerPlan: { idvRequired: false },
        },
      },
    },
  );
  const send = (...actions: Parameters<typeof app.dispatch>) => act(async () => app.dispatch(...actions));
  /** Presses a button once it is enabled, so that no press counts as part of a double tap. */
  const press = async (name: string) => {
    const button = () => screen.getByRole('button', { name });
    await waitFor(() => expect(button()).toBeEnabled());
    await app.user.press(button());
  };
  return { ...app, send, press };
}

const option = (name: RegExp) => screen.getByRole('radio', { name });

test('the outcome of a payment is shown once, only in its own sheet, even if that was closed meanwhile', async () => {
  const { send, press, leave } = await show(purchase('7'), purchase('8'));
  await press('7');
  await send(setPayNowLoading({ subject: '7', amount: 25, currency: 'GBP' }));
  expect(screen.getByTestId('loading-container')).toBeVisible();
  await leave();
  await press('8');
  await send(setPayNow3dsChallengeResult({ status: 'CREATED' }));
  expect(screen.getByText('Make a payment')).toBeVisible();
  await leave();
  await press('7');
  expect(screen.getByText('Thank you for your payment of £25.00')).toBeVisible();
  await press('Done');
  await press('7');
  expect(screen.getByText('Make a payment')).toBeVisible();
});

test('a customer who closes the sheet before the last payment succeeds is still thanked, but only once', async () => {
  const { send, press } = await show({ ...purchase('7'), owingAmount: 0 });
  await send(setPayNowLoading({ subject: '7', amount: 25, currency: 'GBP' }));
  await send(setPayNow3dsChallengeResult({ status: 'CREATED' }));
  expect(screen.getByText('Thank you for your payment of £25.00')).toBeVisible();
  await press('Done');
  expect(screen.queryByText('Thank you for your payment of £25.00')).toBeNull();
});

test('a question from the bank fills the sheet, but a hidden check of the device does not', async () => {
  const { send, press } = await show(purchase('7'));
  await press('7');
  await send(setPayNowLoading({ subject: '7', amount: 25, currency: 'GBP' }));
  await send(setPayNow3dsChallenge({ html: '<html></html>', visible: false }));
  expect(screen.getByTestId('loading-container')).toBeVisible();
  await send(setPayNow3dsChallenge({ html: '<html></html>', visible: true }));
  // The bank's page waits a moment: a finger may just be tapping "Pay now" twice.
  expect(screen.getByTestId('loading-container')).toBeVisible();
  await waitFor(() => expect(screen.queryByTestId('loading-container')).toBeNull());
  expect(screen.getByTestId('paynow-challenge-view')).toBeVisible();
  expect(screen.queryByRole('radio')).toBeNull();
});

test('when the sheet opens again, the option that the customer had chosen is still chosen', async () => {
  const { send } = await show(purchase('7'));
  await send(setPayNowOptionSelected(PaymentOptionsMultiple.PayOverdue));
  await send(setPayNowModalOpened(SEVERAL_PURCHASES));
  expect(option(/Pay overdue/)).toBeChecked();
  expect(option(/Pay total outstanding balance/)).not.toBeChecked();
});

test('a customer who had to link their card again types the amount of a partial payment anew', async () => {
  const { send, user, press } = await show(purchase('7'));
  await send(setPayNowOptionSelected(PaymentOptions.CustomPayment));
  await send(setPayNowModalOpened('7'));
  await press('Continue');
  const amount = screen.getByTestId('custom-payment-input');
  await user.type(amount, '123400');
  // The new card's number may come only now.
  await send(fetchDebitCardDetails.success({ cardNumber: 'XXXXXXXXXXXX1111' } as DebitCard));
  expect(amount).toHaveDisplayValue('1,234.00');
  expect(amount.props.accessibilityHint).toBeUndefined();
  await user.type(amount, '1');
  expect(amount.props.accessibilityHint).toBe('You may make a payment between £1.00 and £1,234.00.');
  // Types 2000 on an Arabic number pad. As on a slow phone, the fourth digit comes before the third is formatted.
  for (const held of ['٢', '0.02٠', '0.20٠', '0.20٠٠']) await fireEvent.changeText(amount, held);
  expect(amount).toHaveDisplayValue('20.00');
  // A tap has put the cursor before the digits.
  await fireEvent(amount, 'selectionChange', { nativeEvent: { selection: { start: 0, end: 0 } } });
  expect(amount.props.selection).toEqual({ start: 5, end: 5 });
});

test('the final payment is chosen already when the sheet first opens', async () => {
  const { press } = await show(purchase('7', true));
  await press('7');
  expect(option(/Final payment £25.00/)).toBeChecked();
});

test.each([
  ['7', fetchTransactionDetails],
  [SEVERAL_PURCHASES, fetchTransactionHistory],
])('without the latest figures the sheet for %s offers no payment', async (name, { start, error }) => {
  const { actions, send, press } = await show(purchase('7'));
  await press(name);
  await send(error({ message: '', additionalData: { list: 'transactionHistory' } }));
  expect(screen.queryByRole('radio')).toBeNull();
  await press('Try again');
  expect(screen.getAllByRole('radio')).not.toHaveLength(0);
  expect(actions.filter(start.match)).toHaveLength(2);
});

test('a customer who has to prove their identity still sees the outcome of the last payment first', async () => {
  const { send, press } = await show(purchase('7'));
  await send(setPayNowLoading({ subject: '7', amount: 25, currency: 'GBP' }));
  await send(setPayNow3dsChallengeResult());
  await send(setIdvRequired(true));
  await press('7');
  expect(screen.getByText('Something went wrong')).toBeVisible();
  await press('Done');
  await press('7');
  expect(screen.getByRole('button', { name: 'Go to Onfido' })).toBeVisible();
});
