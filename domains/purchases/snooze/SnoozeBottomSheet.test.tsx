import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, type AppStateStatus, Button } from 'react-native';
import { told } from '@/platform/journal';
import { transactionDetailsFlow } from '@/sagas/spend/transactionDetailsFlow';
import { initMixpanel } from '@/services/analytics';
import { toast } from '@/shared/device/toast';
import type { Transaction } from '@/shared/domain/customerRecords';
import { PaymentStatusID } from '@/shared/domain/payment';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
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

/** The back end has the purchases as they are shown, unless `getLatest` gives another answer. */
const show = (purchases: Transaction[], getLatest?: () => GivenAnswer | Promise<GivenAnswer>) =>
  render(<Host purchases={purchases} />, {
    state: { spend: { snoozePriorConfig: { snoozeEnabled: true, fee: 2, rcaSigned: true } } },
    sagas: [transactionDetailsFlow],
    answers: Object.fromEntries(
      purchases.map((transaction) => [
        `GET /customer-api/transactiondetail/${transaction.gpsTransactionId}`,
        getLatest ?? { data: { data: { transaction } } },
      ]),
    ),
  });

const { start, success, error } = postSnoozePayment;
const addListener = jest.spyOn(AppState, 'addEventListener');

type App = Awaited<ReturnType<typeof show>>;

/** Taps these texts one after the other, too slowly for a double tap. */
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

test('the sheet offers to snooze everything, then the next payment alone, with the new due dates', async () => {
  const app = await show([purchase(1)]);
  await press(app, '7');
  expect(screen.getByText('Your new due date will be 17 April.')).toBeVisible();
  expect(screen.getByText(/all remaining payments by four days for a £2.00 fee/)).toBeVisible();

  await press(app, 'Snooze next instalment');
  expect(screen.getByText(/your second payment .* for free. .* 20 March\./)).toBeVisible();
  await press(app, 'Snooze now');
  expect(app.actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: false }));
});

test('a double tap that opens the sheet or changes the offer snoozes nothing', async () => {
  const { user, actions } = await show([purchase(1)]);
  for (const text of ['7', 'Snooze everything', 'Snooze next instalment', 'Snooze now']) {
    await user.press(screen.getByText(text));
  }
  expect(actions).not.toContainEqual(expect.objectContaining({ type: start.type }));
});

test('snoozing the last payment costs the fee, and the sheet starts afresh when it opens again', async () => {
  await initMixpanel(undefined, 'token');
  const app = await show([purchase(3)]);
  await press(app, '7');
  expect(screen.getByText(/your final payment by four days for a £2.00 fee/)).toBeVisible();
  await press(app, 'Snooze now');
  expect(app.actions.at(-1)).toEqual(start({ gpsTransactionId: '7', entireLoan: true }));

  await act(async () => app.dispatch(success({})));
  // This counts as the second tap of a double tap on "Snooze now", so the sheet stays open.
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
])('the sheet explains each kind of failure: %s', async (testID, additionalData) => {
  const app = await show([purchase(1)]);
  await press(app, '7', 'Snooze everything');
  await act(async () => app.dispatch(error({ message: '', additionalData })));
  expect(screen.getByTestId(testID)).toBeVisible();
});

test.each([
  ['success', success({}), 'Payment of £2.00 successful.'],
  ['error', error({ message: '', additionalData: { errorCode: 'E1015' } }), /enough in your bank account/],
  ['error', error({ message: '', additionalData: { serverError: true } }), /^Something went wrong/],
] as const)('if the sheet was closed early, a toast tells the outcome: %s', async (kind, end, text) => {
  const told = jest.spyOn(toast, kind).mockReturnValue();
  const app = await show([purchase(1), purchase(1, '8')]);
  await press(app, '7', 'Snooze everything');
  await app.leave();
  await app.comeBack();
  // The sheet of another purchase waits until this snooze has ended, but then shows its offer and not this outcome.
  await press(app, '8');
  expect(screen.getByTestId('loading-indicator')).toBeVisible();
  await act(async () => app.dispatch(end));
  expect(told.mock.calls).toEqual([[expect.stringMatching(text)]]);
  expect(screen.getByText('Snooze everything')).toBeEnabled();
});

const settled = { ...purchase(4), owingAmount: 0 };
const refunded = { ...purchase(1), paymentSchedule: purchase(1).paymentSchedule.slice(0, 3) };
const snoozed = {
  ...purchase(1),
  paymentSchedule: purchase(1).paymentSchedule.map((each) => ({ ...each, origPaymentDate: '2031-03-02' })),
};

test.each<[string, GivenAnswer, RegExp]>([
  ['a refund took the last payment', { data: { data: { transaction: refunded } } }, /date will be 3 April/],
  ['it was paid off', { data: { data: { transaction: settled } } }, /already settled/],
  ['it was snoozed on another phone', { data: { data: { transaction: snoozed } } }, /once per purchase/],
  ['the back end fails', { status: 500 }, /^Try again$/],
])('whoever comes back to the sheet can’t pay before it shows what holds now: %s', async (_, now, text) => {
  let answer = (_: GivenAnswer) => {};
  const answers: (GivenAnswer | Promise<GivenAnswer>)[] = [
    { data: { data: { transaction: purchase(1) } } },
    new Promise((resolve) => {
      answer = resolve;
    }),
  ];
  const app = await show([purchase(1)], () => answers.shift() ?? now);
  await press(app, '7');
  for (const state of ['background', 'active'] satisfies AppStateStatus[]) {
    await act(async () => {
      for (const [, listener] of addListener.mock.calls) listener(state);
    });
  }
  await app.user.press(screen.getByText('Snooze everything'));
  await act(async () => answer(now));
  expect(screen.getByText(text)).toBeVisible();
  const button = screen.queryByText('Snooze everything');
  if (button) await app.user.press(button);
  expect(app.actions).not.toContainEqual(expect.objectContaining({ type: start.type }));
});
