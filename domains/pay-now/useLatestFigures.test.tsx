import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { AxiosError } from 'axios';
import type { ComponentType } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { PaymentDetailsScreen } from '@/domains/purchases/details/PaymentDetailsScreen';
import { UpcomingPaymentsScreen } from '@/domains/upcoming-payments/UpcomingPaymentsScreen';
import * as screenReader from '@/platform/screenReader';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import type { Customer } from '@/sandbox/customers/customer';
import { pay } from '@/sandbox/purchases/purchase';
import { timeOf } from '@/sandbox/time';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { payEarly, setPayNowLoading } from '@/state/spend/payNow/actions';
import type { GivenAnswer, SentRequest } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.7' }));

const addListener = jest.spyOn(AppState, 'addEventListener');
const become = (state: AppStateStatus) =>
  act(async () => {
    for (const [event, listener] of addListener.mock.calls) if (event === 'change') listener(state);
  });

beforeEach(() => addListener.mockClear());

const readFrom = jest.spyOn(screenReader, 'readFrom');

const PATIENTLY = { timeout: 10_000 };

const FLAGS = [
  BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE,
  BooleanFlag.ENABLE_PAY_NOW_CVV,
  BooleanFlag.UPCOMING_SCREEN_PAY_NOW,
];

const connected = () => Promise.resolve();
const disconnected = () => Promise.reject(new AxiosError('Network Error', AxiosError.ERR_NETWORK));
const lost = () => new Promise<void>(() => {});

/** Opens a screen for Chloe, who owes £63.37 for one purchase: £21.12 of that is overdue. */
async function open(Screen: ComponentType, flags: BooleanFlag[] = []) {
  const { sandbox, customer, state, answers } = signInAs('chloe@varbo.example');
  const backEnd = answers['other calls'] as (request: SentRequest) => Promise<GivenAnswer>;
  let reachBackEnd = connected;
  const app = await render(<Screen />, {
    sagas: [watchCustomerSagas, watchSpendSagas],
    params: { transactionId: customer.purchases[0]?.id },
    state: { ...state, flags: Object.fromEntries([...FLAGS, ...flags].map((flag) => [flag, true])) },
    answers: { 'other calls': (request) => reachBackEnd().then(() => backEnd(request)) },
  });
  const data = JSON.stringify({ process: 'browserInfo', browserInfo: {} });
  const browser = await screen.findByLabelText('Browser information', { includeHiddenElements: true });
  await fireEvent(browser, 'message', { nativeEvent: { data } });
  const press = async (role: 'button' | 'radio', name: string | RegExp) => {
    const button = await screen.findByRole(role, { name });
    await waitFor(() => expect(button).toBeEnabled());
    await app.user.press(button);
  };
  const change = (changes: (self: Customer) => Partial<Customer>) => {
    const self = sandbox.state.customers[customer.id] as Customer;
    sandbox.state.customers[customer.id] = { ...self, ...changes(self) };
  };
  return {
    ...app,
    press,
    change,
    payElsewhere: (pence = 21_12) =>
      change(({ purchases }) => ({
        purchases: purchases.map((each) => pay(each, pence, timeOf(new Date()))),
      })),
    /** `connect` decides what becomes of all requests from now on. */
    setConnection(connect: () => Promise<void>) {
      reachBackEnd = connect;
    },
    /** Until the returned function is called, no answer comes. */
    holdAnswers() {
      let release = () => {};
      const line = new Promise<void>((resolve) => {
        release = resolve;
      });
      reachBackEnd = () => line;
      return () => act(async () => release());
    },
  };
}
type App = Awaited<ReturnType<typeof open>>;

const codeField = (options = {}) => screen.queryByTestId('provide-cvv-container', options);

const payPurchase = async ({ press }: App) => {
  await press('button', 'Make a payment');
  await press('radio', /^Pay the next instalment/);
  await press('button', 'Continue');
};

/** How each kind of payment sheet is opened, and how the customer gets to the field for the card's code. */
test.each<[string, ComponentType, BooleanFlag[], (app: App) => Promise<void>, payButton: string]>([
  ['one purchase', PaymentDetailsScreen, [], payPurchase, 'Pay now'],
  [
    'several purchases',
    UpcomingPaymentsScreen,
    [],
    async ({ press }) => {
      await press('button', 'Make a payment');
      await press('radio', /^Pay total outstanding balance/);
      await press('button', 'Continue');
    },
    'Pay now',
  ],
  [
    'ticked instalments',
    UpcomingPaymentsScreen,
    [BooleanFlag.UPCOMING_SCREEN_PAY_NOW_V2],
    async ({ press }) => {
      await press('button', 'Make a payment of £63.37');
      await press('button', 'Confirm');
    },
    'Done',
  ],
])('after a payment elsewhere, the sheet for %s shows what is left before it pays', async (...given) => {
  const [, Screen, flags, begin, name] = given;
  const app = await open(Screen, flags);
  await begin(app);
  const payButton = () => screen.getByRole('button', { name });
  await waitFor(() => expect(payButton()).toBeEnabled());
  expect(codeField()).toBeVisible();

  await become('background');
  app.payElsewhere();
  const answer = app.holdAnswers();
  await become('active');
  await app.user.press(payButton());
  readFrom.mockClear();
  await answer();
  const sheet = within(screen.getByTestId('pay-now-drawer-modal'));
  expect(await sheet.findByText(/£42.25$/)).toBeVisible();
  expect(codeField()).toBeNull();
  expect(app.actions.some(payEarly.match)).toBe(false);
  // The screen reader is brought to what stands there now.
  expect(readFrom).toHaveBeenCalledTimes(1);

  await become('background');
  app.payElsewhere(42_25);
  await become('active');
  expect(await sheet.findByText('This is already settled.')).toBeVisible();
  expect(readFrom).toHaveBeenCalledTimes(2);
});

test.each([
  ['fail', disconnected],
  ['get lost', lost],
])('the card’s code stays typed if the first calls after a return to the app %s', async (_, connect) => {
  const app = await open(PaymentDetailsScreen);
  await payPurchase(app);
  const payButton = () => screen.getByRole('button', { name: 'Pay now' });
  const field = codeField();
  const comeBack = async () => {
    await become('background');
    app.setConnection(connect);
    await become('active');
    expect(payButton()).toBeDisabled();
  };
  await comeBack();
  app.setConnection(connected);
  await waitFor(() => expect(payButton()).toBeEnabled(), PATIENTLY);
  expect(codeField()).toBe(field);

  await comeBack();
  app.setConnection(disconnected);
  expect(await screen.findByRole('button', { name: 'Try again' }, PATIENTLY)).toBeVisible();
});

test('whoever opens the sheet without a connection needn’t link their card again once there is one', async () => {
  const app = await open(PaymentDetailsScreen);
  const openSheet = await screen.findByRole('button', { name: 'Make a payment' });
  app.setConnection(disconnected);
  await app.user.press(openSheet);
  expect(await screen.findByRole('button', { name: 'Try again' })).toBeVisible();
  await become('background');
  app.setConnection(connected);
  await become('active');
  await app.press('radio', /^Pay the next instalment/);
  await app.press('button', 'Continue');
  expect(codeField()).toBeVisible();
});

test('a payment under way isn’t disturbed when the customer comes back from their bank’s app', async () => {
  const app = await open(PaymentDetailsScreen);
  await payPurchase(app);
  const { transactionId: subject } = app.route.params as { transactionId: string };
  await act(async () => app.dispatch(setPayNowLoading({ subject, amount: 21.12, currency: 'GBP' })));
  app.payElsewhere();
  app.requests.length = 0;
  await become('background');
  await become('active');
  expect(app.requests).toEqual([]);
  // The vault reads the code from this field.
  expect(codeField({ includeHiddenElements: true })).toBeTruthy();

  // The payment has ended without an outcome, so the customer is about to pay again.
  await act(async () => app.dispatch(setPayNowLoading()));
  expect(await screen.findByRole('radio', { name: /^Pay the full balance £42.25/ })).toBeVisible();
});

test('a debit card that was linked elsewhere is named before it pays', async () => {
  const app = await open(PaymentDetailsScreen);
  await payPurchase(app);
  expect(await screen.findByText(/card ending 1111/)).toBeVisible();
  await become('background');
  app.change(({ debitCard }) => ({ debitCard: debitCard && { ...debitCard, lastFour: '0008' } }));
  await become('active');
  await app.press('button', 'Continue');
  expect(screen.getByText(/card ending 0008/)).toBeVisible();
});
