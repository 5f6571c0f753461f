import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Platform } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { PaymentOptions, PaymentOptionsMultiple } from '@/shared/domain/payment';
import * as navigation from '@/shared/navigation/navigation';
import { fetchDebitCardRelinkRequired, openIntercomChat } from '@/state/customer/actions';
import { payEarly, setPayNowLoading } from '@/state/spend/payNow/actions';
import { type PayNow3dsOutcome, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { PayNowStep } from '../PayNowStep';
import { DrawerButtons } from './DrawerButtons';

const {
  PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE: WITH_3DS,
  ENABLE_PAY_NOW_CVV: WITH_CODE,
  SHOW_WALLET_PAY_IN_PAYMENTS_SCREEN: WITH_WALLET,
} = BooleanFlag;
const browserInfo = { IP: '0.0.0.0' };
const transaction = makeTransaction({
  gpsTransactionId: '7',
  customerLedgerId: 'L7',
  currency: 'USD',
  paymentSchedule: [makeInstalment({ customerLedgerId: 'L7', scheduleAmount: 20 })],
});
const onClose = jest.fn();
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

interface Given {
  flags?: BooleanFlag[];
  /** How long ago the card was added, in minutes. */
  cardAge?: number;
  needsLink?: boolean;
  payments?: boolean;
  props?: Partial<React.ComponentProps<typeof DrawerButtons>>;
}

function Host(props: Given['props']) {
  const [payNowStep, setPayNowStep] = useState<PayNowStep>(PayNowStep.WAY_TO_PAY_SELECTED);
  return (
    <DrawerButtons
      transaction={transaction}
      selectedPayOption={PaymentOptions.PayNextInstalment}
      amountToPay={20}
      browserInfo={browserInfo}
      isUpToDate
      onClose={onClose}
      {...props}
      payNowStep={payNowStep}
      setPayNowStep={setPayNowStep}
    />
  );
}

function show({ flags = [WITH_3DS, WITH_CODE], cardAge, needsLink = false, payments, props }: Given = {}) {
  const addedAt = cardAge === undefined ? '' : new Date(Date.now() - cardAge * 60_000).toISOString();
  return render(<Host {...props} />, {
    state: {
      flags: Object.fromEntries(flags.map((flag) => [flag, true])),
      card: { cardSuccessfullyUpdatedTimestamp: addedAt },
      customer: {
        debitCardRelinkRequired: needsLink,
        transactionHistory: { openTransaction: [transaction] },
      },
      settings: {
        devicePaymentStatus:
          payments === undefined ? null : { canMakePayments: payments, canSetupCards: true },
      },
    },
  });
}

type App = Awaited<ReturnType<typeof show>>;

/** Answers the check of the card. A card that isn't enrolled has to be linked again. */
const checkCard = ({ dispatch }: App, enrolled = true) =>
  act(async () => dispatch(fetchDebitCardRelinkRequired.success({ enrolled })));

async function press(app: App, ...titles: string[]) {
  for (const title of titles) {
    await act(async () => jest.advanceTimersByTime(500));
    await app.user.press(screen.getByRole('button', { name: title }));
  }
}

const paidWith = ({ actions }: App) => actions.filter(payEarly.match).map(({ payload }) => payload);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

test.each<[string, Given, string[], object]>([
  ['without 3-D Secure', { flags: [WITH_CODE] }, [], { by: 'card', request: { browserInfo: undefined } }],
  ['without the code', { flags: [WITH_3DS] }, [], { by: 'card', request: { browserInfo } }],
  ['with the code', {}, ['Continue'], { by: 'card with code', request: { browserInfo, source: null } }],
  ['with a card that is 59 minutes old', { cardAge: 59 }, [], { by: 'card' }],
  ['with a card that is an hour old', { cardAge: 60 }, ['Continue'], { by: 'card with code' }],
  [
    'in part',
    { props: { selectedPayOption: PaymentOptions.CustomPayment } },
    ['Continue', 'Continue'],
    { by: 'card with code', request: { source: 'CUSTOM', paymentAmount: '20.00' } },
  ],
])('a purchase is paid %s', async (_, given, steps, order) => {
  const app = await show(given);
  await checkCard(app);
  await press(app, ...steps, 'Pay now');
  const sent = { subject: '7', amount: 20, currency: 'USD', ...order };
  expect(paidWith(app)).toEqual([expect.objectContaining({ ...sent, request: expect.anything() })]);
  expect(paidWith(app)[0]).toMatchObject(order);
});

test('a payment for several purchases says how many instalments of each are paid', async () => {
  const props = { transaction: undefined, selectedPayOption: PaymentOptionsMultiple.PayAllOutstanding };
  const app = await show({ props });
  await checkCard(app);
  await press(app, 'Continue', 'Pay now');
  expect(paidWith(app)).toEqual([
    {
      subject: SEVERAL_PURCHASES,
      amount: 20,
      currency: 'USD',
      by: 'card with code',
      request: {
        paymentAmount: '20.00',
        customerLedgers: [{ ledgerId: 'L7', instalmentsToPay: 1 }],
        browserInfo,
      },
    },
  ]);
});

test.each<[string, Given, string[]]>([
  ['on "Continue"', {}, ['Continue']],
  ['on the button that opens the sheet', { cardAge: 5 }, []],
])('a double tap %s doesn’t pay', async (_, given, steps) => {
  const app = await show(given);
  await checkCard(app);
  await press(app, ...steps);
  await app.user.press(screen.getByRole('button', { name: 'Pay now' }));
  expect(paidWith(app)).toEqual([]);
});

test.each<[string, Given]>([
  ['nothing is chosen', { props: { selectedPayOption: undefined, amountToPay: 0 } }],
  ['the figures are old', { props: { isUpToDate: false } }],
  ['the browser information is missing', { props: { browserInfo: undefined } }],
])('nobody can pay while %s', async (_, given) => {
  const app = await show({ flags: [WITH_3DS, WITH_WALLET], payments: true, ...given });
  await checkCard(app);
  await act(async () => jest.advanceTimersByTime(500));
  for (const button of screen.getAllByRole('button')) expect(button).toBeDisabled();
});

test('nobody can pay while another purchase is being paid or the card is being checked', async () => {
  const app = await show({ flags: [WITH_3DS] });
  const payNow = () => screen.getByRole('button', { name: 'Pay now' });
  await act(async () => jest.advanceTimersByTime(500));
  await act(async () => app.dispatch(fetchDebitCardRelinkRequired.start()));
  expect(payNow()).toBeDisabled();
  await checkCard(app);
  expect(payNow()).toBeEnabled();
  await act(async () => app.dispatch(setPayNowLoading({ subject: '8', amount: 5, currency: 'GBP' })));
  expect(payNow()).toBeDisabled();
});

test('a card that has to be linked again is linked first, and the choice is kept', async () => {
  const app = await show({ cardAge: 5 });
  await checkCard(app, false);
  await press(app, 'Continue');
  expect(JSON.stringify(navigate.mock.calls)).toContain(
    '"AddDebitCard","params":{"navigatedFrom":"PaymentDetails"}',
  );
  expect(app.getState().spend).toMatchObject({
    payNowModalOpened: '7',
    payNowOptionSelected: PaymentOptions.PayNextInstalment,
  });
  expect(paidWith(app)).toEqual([]);
});

test.each<[string, PayNow3dsOutcome, boolean]>([
  ['Done', { status: 'CREATED' }, false],
  ['Done', {}, false],
  ['Find out more', { cantPayEarly: true }, true],
])('"%s" closes the sheet after the outcome %j', async (title, outcome, isHelped) => {
  const app = await show({ props: { payment: { subject: '7', amount: 20, currency: 'GBP', outcome } } });
  // This counts as the second tap of a double tap on "Pay now", so the sheet stays open.
  await app.user.press(screen.getByRole('button'));
  expect(onClose).not.toHaveBeenCalled();
  await press(app, title);
  expect(onClose).toHaveBeenCalled();
  expect(app.actions.some(openIntercomChat.match)).toBe(isHelped);
});

describe('the wallet', () => {
  const flags = [WITH_3DS, WITH_CODE, WITH_WALLET];

  test('pays without the card’s code', async () => {
    const app = await show({ flags, payments: true });
    const payByWallet = () => app.user.press(screen.getByTestId('device-pay-btn-3'));
    // This counts as the second tap of a double tap on the button that opened the sheet, so nothing is paid.
    await payByWallet();
    expect(paidWith(app)).toEqual([]);
    await act(async () => jest.advanceTimersByTime(500));
    await payByWallet();
    expect(paidWith(app)).toMatchObject([{ by: 'wallet', amount: 20, currency: 'USD' }]);
  });

  test('can be set up where it can’t pay yet', async () => {
    jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
    const app = await show({ flags, payments: false, props: { amountToPay: 0 } });
    await app.user.press(screen.getByTestId('device-pay-btn-2'));
    expect(paidWith(app)).toEqual([]);
  });

  test('is offered neither while the card’s code is asked for nor on Android', async () => {
    const app = await show({ flags, payments: true });
    await checkCard(app);
    await press(app, 'Continue');
    expect(screen.queryByTestId(/device-pay/)).toBeNull();
    jest.replaceProperty(Platform, 'OS', 'android');
    await show({ flags, payments: true });
    expect(screen.queryByTestId(/device-pay/)).toBeNull();
    jest.replaceProperty(Platform, 'OS', 'ios');
  });
});
