import { createIntl } from 'react-intl';
import { clearAuthHeaders } from '@/api/bearer';
import { callConfig } from '@/i18n/callConfig';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { answerWallet } from '@/platform/deviceWalletModule';
import { clearJournal, fail, told } from '@/platform/journal';
import { VGSFieldType } from '@/platform/vault/fieldKinds';
import type { Fault } from '@/sandbox/http/faults';
import { owing } from '@/sandbox/purchases/purchase';
import type { BankCheck } from '@/sandbox/state';
import { initMixpanel } from '@/services/analytics';
import { initDD } from '@/services/logging';
import { CountryCode } from '@/shared/domain/country';
import { clearAppStorage, setAppCountry } from '@/state/app/actions';
import { completeAuthDetails, logOutRequest } from '@/state/auth/actions';
import {
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchTransactionDetail,
  fetchTransactionHistory,
} from '@/state/customer/actions';
import { appInitialisation } from '@/state/init';
import {
  payEarly,
  processPayNow3ds2CompleteChallenge,
  setClearPayNowChallenge,
  setPayNowFound,
  setPayNowSheet,
  setPayNowTold,
} from '@/state/spend/payNow/actions';
import { payNow3dsChallengeResultSelector, payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import {
  CODE_FIELD,
  type PaymentMeans,
  type PaymentOrder,
  type PayNow3dsOutcome,
  SEVERAL_PURCHASES,
} from '@/state/spend/payNow/types';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { setPurchasesFilter } from '@/state/spend/purchasesList/actions';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { fetchTransactionSnoozeAllowed } from '@/state/spend/snooze/actions';
import { makeTransaction } from '@/testing/fixtures';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { answerVaultFromSandbox, typeIntoVault } from '@/testing/vaultAnswers';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchLoggerSagas } from '../logger/loggerSagas';
import { watchSpendSagas } from '../spend/spendSagas';

jest.mock('@/platform/keyStore');

const PAY = 'POST /customer-api/v3/pay-now';
const VERIFY = 'POST /customer-api/payment-service/v1/pay-now/three-ds/device-verify';

const BANKS = {
  accepts: 'chloe@varbo.example',
  asks: 'wes@varbo.example',
  'asks on its site': 'xena@varbo.example',
  'checks the device': 'yara@varbo.example',
  'checks the device and asks': 'zane@varbo.example',
};
type Bank = keyof typeof BANKS;

const takeAway: (() => void)[] = [];

/** The customer has opened a purchase from a filtered list, and has typed the security code of their card. */
function open(
  bank: Bank,
  faults: Fault[] = [],
  sagas: (() => Generator)[] = [watchSpendSagas, watchLoggerSagas],
) {
  const { sandbox, customer, ...given } = signInAs(BANKS[bank]);
  answerVaultFromSandbox(sandbox);
  sandbox.state.faults.push(...faults);
  takeAway.push(typeIntoVault(CODE_FIELD, VGSFieldType.cvc, '123'));
  const app = startSagas(sagas, given);
  takeAway.push(app.stop);
  const [purchase] = customer.purchases;
  if (!purchase) throw new Error('There is nothing to pay');
  const { id: subject, ledgerId } = purchase;
  app.dispatch(setPurchasesFilter(PurchaseFilter.OPEN));
  app.dispatch(fetchTransactionDetails.start({ gpsTransactionId: subject }));

  const browserInfo = { IP: '0.0.0.0' };
  const instalment = purchase.instalments[1]?.amount ?? 0;
  const paymentAmount = (instalment / 100).toFixed(2);
  const common = { amount: instalment / 100, currency: 'GBP' };
  const one = (by: PaymentMeans): PaymentOrder => ({
    ...common,
    subject,
    by,
    request: { customerLedgerId: ledgerId, paymentAmount, source: null, browserInfo },
  });
  const several = (by: PaymentMeans): PaymentOrder => ({
    ...common,
    subject: SEVERAL_PURCHASES,
    by,
    request: { paymentAmount, customerLedgers: [{ ledgerId, instalmentsToPay: 1 }], browserInfo },
  });
  const owed = () => {
    const held = sandbox.state.customers[customer.id]?.purchases.find(({ id }) => id === subject);
    return held ? owing(held) : 0;
  };
  const owedBefore = owed();
  return {
    ...app,
    sandbox,
    ledgerId,
    one,
    several,
    /** Opens the payment's sheet and presses its button. */
    pay(order: PaymentOrder) {
      app.dispatch(setPayNowSheet(order.subject));
      app.actions.length = 0;
      app.dispatch(payEarly(order));
    },
    /** How many instalments were paid. */
    paid: () => (owedBefore - owed()) / instalment,
    isBusy: () => payNowLoadingSelector(app.getState()),
    outcomeOf: (order: PaymentOrder) => app.getState().spend.payNowPayments[order.subject]?.outcome,
  };
}

type App = ReturnType<typeof open>;

async function until(isTrue: () => boolean) {
  for (let turn = 0; turn < 200 && !isTrue(); turn += 1) await new Promise((resolve) => setTimeout(resolve));
  expect(isTrue()).toBe(true);
}

const bankAsks = ({ getState }: App) => until(() => getState().spend.payNow3dsChallenge.visible);
const ended = ({ isBusy }: App) => until(() => !isBusy());

/** The customer answers their bank's question. Gives what the page then tells the app. */
async function answerBank({ sandbox }: App, approved: boolean) {
  const check = sandbox.state.bankChecks.at(-1) as BankCheck;
  const answer = await sandbox.handle({
    method: 'POST',
    url: `http://localhost/bank/checks/${check.id}`,
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ approved }),
  });
  return processPayNow3ds2CompleteChallenge(JSON.parse(String(answer.body)));
}

beforeEach(() => {
  clearJournal();
  jest.clearAllMocks();
});
afterEach(() => {
  jest.useRealTimers();
  for (const end of takeAway.splice(0)) end();
  clearAuthHeaders();
});

const MEANS: PaymentMeans[] = ['card', 'card with code', 'wallet'];
const ASKING: Bank[] = ['asks', 'asks on its site', 'checks the device and asks'];

beforeAll(async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  const log = { onInfo: jest.fn(), onWarn: jest.fn(), onError: jest.fn() };
  await DeviceWalletSDK.prepare({ applePayMerchantSuffix: '' }, log);
  answerWallet(true);
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
});

/** The team is warned of nothing but a payment that this has made, and once only. */
const expectWarning = (by: PaymentMeans, facts: object = {}) =>
  expect(told('remoteLogging', 'warn')).toEqual([
    ['Pay Now: not known to be paid', expect.objectContaining({ by, ...facts })],
  ]);
const expectNoWarning = () => expect(told('remoteLogging', 'warn')).toEqual([]);

describe.each(['one', 'several'] as const)('paying for purchases (%s)', (subject) => {
  test.each(MEANS.flatMap((by) => (Object.keys(BANKS) as Bank[]).map((bank) => [by, bank] as const)))(
    'by %s takes the money once when the bank %s',
    async (by, bank) => {
      const app = open(bank);
      const order = app[subject](by);
      app.pay(order);
      app.pay(order);
      if (by !== 'wallet' && ASKING.includes(bank)) {
        await bankAsks(app);
        expect(app.paid()).toBe(0);
        app.dispatch(payEarly(app.one('card')));
        app.dispatch(await answerBank(app, true));
        app.dispatch(processPayNow3ds2CompleteChallenge({ status: 'DECLINED' }));
      }
      await ended(app);
      expect(app.outcomeOf(order)).toMatchObject({ status: 'CREATED', isUnknown: false });
      expect(app.paid()).toBe(1);
      expect(app.getState().spend.payNow3dsChallenge.visible).toBe(false);
      expectNoWarning();
    },
  );
});

/** After every outcome the app has to fetch what is owed now, also for the open purchase, and what may be spent. */
function expectNewFigures({ actions }: App, order: PaymentOrder) {
  const started = [
    fetchCustomerSpend,
    fetchCustomerPlan,
    fetchTransactionDetail,
    fetchTransactionDetails,
    fetchTransactionSnoozeAllowed,
  ].map(({ start }) => start.type);
  expect(actions.map(({ type }) => type)).toEqual(expect.arrayContaining(started));
  const list = { page: 1, filter: PurchaseFilter.OPEN, keepsPages: true };
  expect(actions).toContainEqual(fetchTransactionHistory.start(list));
  if (order.subject === SEVERAL_PURCHASES) {
    expect(actions).toContainEqual(fetchTransactionHistory.start({ page: 1 }));
  }
}

const UNKNOWN = { isUnknown: true, title: undefined, message: undefined, errorCode: undefined };
const REFUSED = { isUnknown: false };
const WORDS = { title: 'Not today', message: 'Your bank is closed' };

type Ending = [string, PaymentMeans, Bank, Fault, PayNow3dsOutcome, paid: number];

test.each<Ending>([
  ['the back end fails', 'card', 'accepts', { call: PAY, status: 500 }, UNKNOWN, 0],
  ['the back end fails', 'card with code', 'accepts', { call: PAY, status: 503 }, UNKNOWN, 0],
  ['the answer is lost', 'card', 'accepts', { call: PAY, loseAnswer: true }, UNKNOWN, 1],
  ['the answer is lost', 'card with code', 'accepts', { call: PAY, loseAnswer: true }, UNKNOWN, 1],
  ['the answer is lost', 'wallet', 'accepts', { call: PAY, loseAnswer: true }, UNKNOWN, 1],
  [
    'the answer to the device check is lost',
    'card',
    'checks the device',
    { call: VERIFY, loseAnswer: true },
    UNKNOWN,
    1,
  ],
  ['the device check fails', 'card', 'checks the device', { call: VERIFY, status: 500 }, UNKNOWN, 0],
  [
    'the payment is still being made',
    'card',
    'accepts',
    { call: PAY, status: 200, body: { status: 'CREATING' } },
    UNKNOWN,
    0,
  ],
  [
    'a web page comes in place of the answer',
    'card',
    'accepts',
    { call: PAY, status: 200, body: '\n<!DOCTYPE html>' },
    UNKNOWN,
    0,
  ],
  ['the answer says nothing', 'card with code', 'accepts', { call: PAY, status: 200, body: '' }, UNKNOWN, 0],
  [
    'the back end fails and says that the payment is declined',
    'card',
    'accepts',
    { call: PAY, status: 500, body: { status: 'DECLINED', ...WORDS } },
    UNKNOWN,
    0,
  ],
  [
    'the back end fails and says that the payment is declined',
    'card with code',
    'accepts',
    { call: PAY, status: 502, body: { status: 'DECLINED', ...WORDS } },
    UNKNOWN,
    0,
  ],
  [
    'the payment is refused',
    'card',
    'accepts',
    { call: PAY, status: 406, body: { status: 'CREATED', ...WORDS } },
    { ...REFUSED, ...WORDS },
    0,
  ],
  [
    'the payment is refused',
    'card with code',
    'accepts',
    { call: PAY, status: 406, body: { status: null, ...WORDS } },
    { ...REFUSED, ...WORDS },
    0,
  ],
  ...(['card', 'card with code'] as const).flatMap((by): Ending[] => [
    [
      'the refusal calls itself BAD_REQUEST',
      by,
      'accepts',
      { call: PAY, status: 400, body: { status: 'BAD_REQUEST', message: 'paymentAmount' } },
      { ...REFUSED, title: undefined, message: undefined },
      0,
    ],
    ...['CREATED', 'PENDING'].map(
      (status): Ending => [
        `the refusal calls itself ${status}`,
        by,
        'accepts',
        { call: PAY, status: 400, body: { status, threeDs: { pageType: 'HTML', htmlData: '<p>' } } },
        REFUSED,
        0,
      ],
    ),
    [
      'the refusal has words for the customer',
      by,
      'accepts',
      { call: PAY, status: 406, body: { status: 'REJECTED', ...WORDS } },
      { ...REFUSED, ...WORDS },
      0,
    ],
    [
      'the refusal has words for developers',
      by,
      'accepts',
      { call: PAY, status: 406, body: { status: 406, error: 'Not Acceptable', message: 'No converter' } },
      { ...REFUSED, message: undefined },
      0,
    ],
  ]),
  [
    'the bank declines',
    'card with code',
    'accepts',
    { call: PAY, status: 200, body: { status: 'DECLINED', ...WORDS } },
    { ...REFUSED, ...WORDS },
    0,
  ],
  [
    'the bank wants to ask the customer but sends no page',
    'card',
    'accepts',
    { call: PAY, status: 200, body: { status: 'PENDING', threeDs: { pageType: 'HTML' } } },
    {},
    0,
  ],
])('nobody is told that they have paid when %s (%s, %s)', async (_, by, bank, fault, outcome, paid) => {
  const app = open(bank, [fault]);
  const order = app.one(by);
  app.pay(order);
  await ended(app);
  expect(app.outcomeOf(order)).toEqual(expect.objectContaining(outcome));
  expect(app.outcomeOf(order)?.status).not.toBe('CREATED');
  expect(app.paid()).toBe(paid);
  expectNewFigures(app, order);
  const { status = 200 } = fault;
  expectWarning(by, status > 200 ? { status: `${status}` } : {});
});

describe('a payment through `POST /customer-api/pay-now`', () => {
  const payWith = async (faults: Fault[]) => {
    const app = open('accepts', faults);
    const { browserInfo, ...request } = app.one('card').request;
    const order: PaymentOrder = { ...app.one('card'), request: request as PaymentOrder['request'] };
    app.pay(order);
    await ended(app);
    expectNewFigures(app, order);
    const warnings = told('remoteLogging', 'warn').map(([, facts]) => facts);
    return { outcome: app.outcomeOf(order), paid: app.paid(), warnings };
  };
  const call = 'POST /customer-api/pay-now';
  const error = { errorCode: 'D102', displayMessage: 'Top up' };

  const page = '<html>Back soon</html>';

  test.each<[string, Fault[], PayNow3dsOutcome, paid: number, warnings: object[]]>([
    ['succeeds', [], { status: 'CREATED' }, 1, []],
    ['fails if it comes too early', [{ call, status: 403 }], { cantPayEarly: true }, 0, [{ status: '403' }]],
    [
      'can lack money',
      [{ call, status: 400, body: { message: '', error } }],
      { errorCode: 'D102', message: 'Top up' },
      0,
      [{ status: '400', errorCode: 'D102' }],
    ],
    ['is refused with a 406', [{ call, status: 406, body: {} }], REFUSED, 0, [{ status: '406' }]],
    ['has an unknown outcome if no answer comes', [{ call, loseAnswer: true }], UNKNOWN, 1, [{}]],
    ['has an unknown outcome if a web page comes', [{ call, status: 200, body: page }], UNKNOWN, 0, [{}]],
    [
      'has an unknown outcome if a firewall refuses it',
      [{ call, status: 403, body: page }],
      { ...UNKNOWN, cantPayEarly: false },
      0,
      [{ status: '403' }],
    ],
  ])('%s', async (_, faults, outcome, paid, warnings) => {
    expect(await payWith(faults)).toEqual({
      outcome: expect.objectContaining(outcome),
      paid,
      warnings: warnings.map((facts) => expect.objectContaining({ by: 'card', ...facts })),
    });
  });
});

describe('a payment whose sheet has closed', () => {
  test('goes on, and shows its outcome when the sheet opens again', async () => {
    const app = open('checks the device');
    const order = app.several('card with code');
    app.pay(order);
    app.dispatch(setClearPayNowChallenge());
    app.dispatch(setPayNowSheet(app.one('card').subject));
    app.dispatch(payEarly(app.one('card')));
    await ended(app);
    app.dispatch(setClearPayNowChallenge());
    expect(app.outcomeOf(order)).toMatchObject({ status: 'CREATED' });
    expect(app.outcomeOf(app.one('card'))).toBeUndefined();
    expect(app.paid()).toBe(1);
    // The other payment's sheet was opened with the old figures, so they are fetched again too.
    for (const each of [order, app.one('card')]) expectNewFigures(app, each);
  });

  test('fails if the bank wants to ask the customer', async () => {
    await initMixpanel(undefined, 'token');
    const app = open('checks the device and asks');
    const order = app.one('card');
    app.pay(order);
    app.dispatch(setClearPayNowChallenge());
    await ended(app);
    expect(app.outcomeOf(order)).toEqual({});
    expect(app.paid()).toBe(0);
    expectNewFigures(app, order);
    const reason = 'pending_unable_show_challenge';
    expect(told('analytics', 'track').at(-1)).toEqual([
      'pay_now_single_failed',
      expect.objectContaining({ reason }),
    ]);
  });

  test('has an unknown outcome if the bank’s page was open, since the customer may have approved it', async () => {
    const app = open('asks');
    const order = app.one('card with code');
    app.pay(order);
    await bankAsks(app);
    const yes = await answerBank(app, true);
    app.dispatch(setClearPayNowChallenge());
    app.dispatch(yes);
    expect(app.isBusy()).toBe(false);
    expect(app.outcomeOf(order)).toEqual(UNKNOWN);
    expectNewFigures(app, order);
    expectWarning('card with code', { isUnknown: true });
  });
});

test('a payment that ends while the app is locked fetches nothing', async () => {
  const app = open('accepts');
  app.pay(app.several('card'));
  app.dispatch(appInitialisation.start());
  await ended(app);
  expect(app.paid()).toBe(1);
  expect(app.actions.map(({ type }) => type)).not.toContainEqual(expect.stringMatching(/FETCH_.*_REQUEST/));
});

describe('once the sheet that told how a payment ended has closed', () => {
  test('the purchase no longer asks for what was paid, even if it couldn’t be fetched after the payment', async () => {
    const app = open('accepts');
    const order = app.one('card');
    const owed = () => app.getState().spend.transactionDetails?.transaction.owingAmount ?? 0;
    await until(() => owed() > 0);
    const before = owed();
    const call = `GET /customer-api/transactiondetail/${order.subject}`;
    app.sandbox.state.faults.push({ call, status: 503, times: 1 });
    app.pay(order);
    await app.until(fetchTransactionDetails.error);
    expect(owed()).toBe(before);
    app.dispatch(setClearPayNowChallenge());
    await until(() => owed() < before);
    expect(owed()).toBeCloseTo(before - order.amount);
  });

  test.each(['one', 'several'] as const)('all figures are fetched again (%s)', async (subject) => {
    const app = open('accepts');
    const order = app[subject]('card');
    app.pay(order);
    await ended(app);
    app.actions.length = 0;
    app.dispatch(setClearPayNowChallenge());
    expectNewFigures(app, order);
  });

  test('what couldn’t be fetched is fetched again at growing pauses, even if another sheet is open by then', async () => {
    const app = open('accepts', [], [watchSpendSagas, watchCustomerSagas]);
    const order = app.several('card');
    app.pay(order);
    await ended(app);
    const call = 'GET /customer-api/v2/transactionhistory';
    app.sandbox.state.faults.push({ call, status: 503 });
    jest.useFakeTimers();
    app.dispatch(setClearPayNowChallenge());
    app.dispatch(setPayNowSheet(app.one('card').subject));
    const fetchedAfter = async (seconds: number) => {
      app.actions.length = 0;
      await jest.advanceTimersByTimeAsync(1000 * seconds);
      const lists = app.actions.filter(fetchTransactionHistory.start.match).length;
      return [lists, app.actions.filter(fetchCustomerSpend.start.match).length];
    };
    expect(await fetchedAfter(3)).toEqual([0, 0]);
    expect(await fetchedAfter(2)).toEqual([1, 0]);
    app.sandbox.state.faults.length = 0;
    expect(await fetchedAfter(10)).toEqual([0, 0]);
    expect(await fetchedAfter(2)).toEqual([1, 0]);
    expect(await fetchedAfter(600)).toEqual([0, 0]);
  });

  test.each([
    ['signed out', logOutRequest()],
    ['been locked out', appInitialisation.start()],
  ])('nothing more is tried again after the customer has %s', async (_, end) => {
    const app = open('accepts', [], [watchSpendSagas, watchCustomerSagas]);
    app.pay(app.several('card'));
    await ended(app);
    app.sandbox.state.faults.push({ status: 503 });
    jest.useFakeTimers();
    app.dispatch(setClearPayNowChallenge());
    await jest.advanceTimersByTimeAsync(1000);
    app.dispatch(end);
    app.actions.length = 0;
    await jest.advanceTimersByTimeAsync(600_000);
    expect(app.actions).toEqual([]);
  });

  test('nothing is fetched if the customer has signed out', async () => {
    const app = open('accepts');
    app.pay(app.several('card'));
    await ended(app);
    app.dispatch(logOutRequest());
    app.actions.length = 0;
    app.dispatch(setClearPayNowChallenge());
    expect(app.actions).toEqual([setClearPayNowChallenge()]);
  });
});

describe('a payment during which the app is closed', () => {
  const secrets =
    jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore').entries;
  beforeEach(() => secrets.clear());

  /** A customer comes to the app, and looks at a purchase. */
  async function start(emailId: string, customerLedgerId: string, country: CountryCode = CountryCode.GB) {
    const transaction = makeTransaction({ gpsTransactionId: '7', customerLedgerId });
    const state = { app: { country }, spend: { transactionDetails: { transaction } } };
    const app = startSagas([watchSpendSagas], { state, answers: { 'other calls': { data: {} } } });
    takeAway.push(app.stop);
    app.dispatch(completeAuthDetails.success({ customer: { customerId: 1, emailId } }));
    await app.until(setPayNowFound);
    const tells = (subject: string) => payNow3dsChallengeResultSelector(app.getState(), subject)?.outcome;
    return { ...app, told: () => [tells('7'), tells(SEVERAL_PURCHASES)] };
  }
  const DOUBT = { isUnknown: true };

  async function closeWhilePaying(what: 'one' | 'several') {
    const app = open('asks');
    app.dispatch(completeAuthDetails.success({ customer: { customerId: 1, emailId: BANKS.asks } }));
    app.pay(app[what]('card'));
    await bankAsks(app);
    app.stop();
    return app.ledgerId;
  }

  test('is shown as in doubt on each sheet that could pay it again, until the customer has read that', async () => {
    const ledgerId = await closeWhilePaying('several');

    expect((await start('ann@varbo.example', ledgerId)).told()).toEqual([undefined, undefined]);
    const other = await start(BANKS.asks, 'another');
    expect(other.told()).toEqual([undefined, DOUBT]);
    // The phone still remembers the first payment after another one has been made.
    const request = { customerLedgerId: 'another', paymentAmount: '5.00', source: null };
    other.dispatch(payEarly({ subject: '7', amount: 5, currency: 'GBP', by: 'card', request }));
    await until(() => other.told()[0]?.status === 'CREATED');

    const next = await start(BANKS.asks, ledgerId);
    expect(next.told()).toEqual([DOUBT, DOUBT]);
    next.dispatch(setPayNowTold(SEVERAL_PURCHASES));
    next.dispatch(setClearPayNowChallenge());
    expect(next.told()).toEqual([undefined, undefined]);
    expect((await start(BANKS.asks, ledgerId)).told()).toEqual([undefined, undefined]);
    expect(secrets.size).toBe(0);
  });

  test('is found as soon as the app has changed to the customer’s country', async () => {
    const ledgerId = await closeWhilePaying('one');

    const next = await start(BANKS.asks, ledgerId, CountryCode.IE);
    expect(next.told()).toEqual([undefined, undefined]);
    next.dispatch(setAppCountry(CountryCode.GB));
    await until(() => next.told()[0] !== undefined);
    expect(next.told()).toEqual([DOUBT, DOUBT]);
  });

  test('is made even if the phone can’t store it, and any payment is in doubt if the store can’t be read', async () => {
    fail('secureStore', 'setItem');
    const app = open('accepts');
    app.dispatch(completeAuthDetails.success({ customer: { customerId: 1, emailId: BANKS.accepts } }));
    app.pay(app.one('card'));
    await ended(app);
    expect(app.paid()).toBe(1);
    fail('secureStore', 'getItem');
    expect((await start(BANKS.accepts, 'another')).told()).toEqual([DOUBT, DOUBT]);
  });
});

test.each([
  ['reports a refusal', 'DECLINED', REFUSED],
  ['breaks', '', { isUnknown: true }],
])('a payment does not count as made if the bank’s page %s', async (_, status, outcome) => {
  const app = open('asks');
  const order = app.one('card');
  app.pay(order);
  await bankAsks(app);
  app.dispatch(processPayNow3ds2CompleteChallenge({ status, title: 'Declined' }));
  expect(app.outcomeOf(order)).toEqual({ status, ...outcome });
  expectWarning('card', { status });
});

test('each step of a payment has its own analytics event', async () => {
  await initMixpanel(undefined, 'token');
  const app = open('checks the device and asks');
  app.pay(app.several('card with code'));
  await bankAsks(app);
  app.dispatch(await answerBank(app, true));
  expect(told('analytics', 'track').map(([event]) => event)).toEqual([
    'purchase_upcoming_pay_now_submitted',
    'pay_now_multi_fingerprint',
    'pay_now_multi_fingerprint_successful',
    'pay_now_multi_challenge_html',
    'pay_now_multi_challenge_successful',
  ]);
});

test.each<[Bank, call: string, event: string]>([
  ['accepts', PAY, 'pay_now_single_error'],
  ['checks the device', VERIFY, 'pay_now_fingerprint_error'],
])('when the bank %s, the event of a failed %s says what failed', async (bank, call, event) => {
  await initMixpanel(undefined, 'token');
  const app = open(bank, [{ call, status: 500, body: { error: { displayMessage: 'Sorry' } } }]);
  app.pay(app.one('card'));
  await ended(app);
  const error = 'Request failed with status code 500';
  expect(told('analytics', 'track')).toContainEqual([event, expect.objectContaining({ error })]);
});

test('nothing is sent while the security code is refused, and the next press pays', async () => {
  const app = open('accepts');
  const order = app.one('card with code');
  takeAway.push(typeIntoVault(CODE_FIELD, VGSFieldType.cvc, ''));
  app.pay(order);
  await ended(app);
  expect(fetch).not.toHaveBeenCalled();
  expectNoWarning();
  expect(app.getState().spend).toMatchObject({ payNowPayments: {}, isPayNowCodeRefused: true });

  takeAway.pop()?.();
  app.pay(order);
  await ended(app);
  expect(app.getState().spend.isPayNowCodeRefused).toBe(false);
  expect(app.paid()).toBe(1);
});

describe('a wallet', () => {
  afterEach(() => answerWallet(true));

  test('is asked for money in the currency of the debt, and nothing is sent if the customer declines', async () => {
    answerWallet(false);
    const app = open('accepts');
    const order = { ...app.one('wallet'), currency: 'USD' };
    app.pay(order);
    await ended(app);
    expect(told('deviceWallet', 'requestPayment')).toEqual([
      [{ total: order.amount, totalLabel: 'Total', countryCode: 'GB', currencyCode: 'USD' }],
    ]);
    expect(app.getState().spend.payNowPayments).toEqual({});
    expect(fetch).not.toHaveBeenCalled();
    expectNoWarning();
  });

  test('that fails has paid nothing', async () => {
    fail('deviceWallet', 'requestPayment');
    const app = open('accepts');
    app.pay(app.one('wallet'));
    await ended(app);
    expect(app.outcomeOf(app.one('wallet'))).toEqual({ walletError: true });
    expect(fetch).not.toHaveBeenCalled();
    expectWarning('wallet');
  });
});

test('after a sign-out during a payment, the next customer sees nothing of it and can pay', async () => {
  const app = open('asks');
  app.pay(app.one('card'));
  await bankAsks(app);
  app.dispatch(logOutRequest());
  app.dispatch(clearAppStorage());
  app.dispatch(processPayNow3ds2CompleteChallenge({ status: 'CREATED' }));
  expect(app.getState().spend.payNowPayments).toEqual({});
  expectWarning('card', { isUnknown: true });
  app.pay(app.several('card'));
  await bankAsks(app);
});
