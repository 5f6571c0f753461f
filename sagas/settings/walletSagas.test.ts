import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import { clearJournal, fail, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { preparePushProvisioning } from '@/services/deviceWallet';
import { Config } from '@/shared/config/buildConfig';
import { setAppState } from '@/state/app/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import type { CustomerState } from '@/state/customer/types';
import {
  fetchDevicePaymentStatusError,
  fetchDevicePaymentStatusRequest,
  fetchDevicePaymentStatusSuccess,
  updateCardPushStatus,
} from '@/state/settings/actions';
import type { SettingsState } from '@/state/settings/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchSettingsSagas } from './settingsSagas';

const SPEND = '/customer-api/v2/spend';
const CARD = '/customer-api/virtualcarddetail';
const SECRET = '/customer-api/virtualcarddetail/cardsecret/totp';
const NOT_ACTIVE = { activeWallet: null, canPushCard: false, isCardPushed: false };

beforeEach(async () => {
  clearJournal();
  await initMixpanel(undefined, 'token');
  preparePushProvisioning();
});
afterEach(() => jest.restoreAllMocks());

const tags = () => [...told('pushNotifications', 'sendTags'), ...told('pushNotifications', 'deleteTags')];

async function untilTagged() {
  while (tags().length === 0) await new Promise((resolve) => setTimeout(resolve));
}

/** Has the app find out the card's wallet status, and waits until it has sent the tags that tell it. */
async function findStatus(
  email: string,
  customer: Partial<CustomerState> = {},
  { answers, settings }: { answers?: GivenAnswers; settings?: Partial<SettingsState> } = {},
) {
  const { state, answers: ownAnswers } = signInAs(email);
  const app = startSagas([watchSettingsSagas, watchCustomerSagas], {
    state: { ...state, customer, settings },
    answers: { ...ownAnswers, ...answers },
  });
  app.dispatch(updateCardPushStatus.start());
  await untilTagged();
  return {
    status: app.getState().settings.cardPushStatus,
    paths: app.requests.map(({ path }) => path),
    spentAt: app.requests.find(({ path }) => path === SPEND)?.query.retailerId,
    superProperties: told('analytics', 'registerSuperProperties').at(-1)?.[0],
  };
}

test('a customer who may pay in stores can put the card into the wallet, and the tags say so', async () => {
  const { status, paths, superProperties } = await findStatus('amelia@varbo.example');
  expect(status).toMatchObject({ activeWallet: 'apple', canPushCard: true, isCardPushed: false });
  expect(superProperties).toMatchObject({ activePaymentService: 'apple', canPushCard: true });
  expect(told('pushNotifications', 'sendTags')).toEqual([
    [{ activePaymentService: 'apple', defaultWallet: 'apple', canPushCard: 'yes', isCardPushed: 'no' }],
  ]);
  expect(paths).toEqual(expect.arrayContaining([SPEND, SECRET]));
});

test('while a shop’s drawer waits for the spend record, the record is asked for that shop', async () => {
  const { spentAt } = await findStatus('amelia@varbo.example', { customerSpendRetailerId: 1001 });
  expect(spentAt).toBe('1001');
});

test('a customer who may not pay in stores cannot put the card into any of the wallets', async () => {
  const customerSpend = { currency: 'GBP', inStoreAvailable: false } as const;
  const { status, paths } = await findStatus('amelia@varbo.example', { customerSpend });
  expect(status).toEqual({ availableWallets: ['apple'], defaultWallet: 'apple', ...NOT_ACTIVE });
  expect(paths).not.toContain(SPEND);
  expect(paths).not.toContain(SECRET);
});

test('no wallet takes a card without a token, as it is before the e-mail address is verified', async () => {
  const { status } = await findStatus('ben@varbo.example');
  expect(status).toEqual({ availableWallets: null, defaultWallet: null, ...NOT_ACTIVE });
});

test('once the e-mail address is verified, the card gets its token and the wallet takes it', async () => {
  const { state, answers, sandbox, customer } = signInAs('ben@varbo.example');
  const app = startSagas([watchSettingsSagas, watchCustomerSagas], { state, answers });
  await app.carryOut(fetchCustomerDetails.start(), fetchCustomerDetails);
  expect(tags()).toEqual([]);
  sandbox.state.customers[customer.id] = { ...customer, emailVerified: true };
  app.dispatch(fetchCustomerDetails.start());
  await untilTagged();
  expect(app.getState().settings.cardPushStatus).toMatchObject({ activeWallet: 'apple', canPushCard: true });
});

test.each([SPEND, CARD, SECRET])('without an answer to %s nothing is known of the wallet', async (path) => {
  const lost = { answers: { [`GET ${path}`]: { status: 500 } } };
  expect((await findStatus('amelia@varbo.example', {}, lost)).status).toBeNull();
});

test('after a lost answer the app keeps the wallet status that it had', async () => {
  const cardPushStatus: CardPushStatus = {
    availableWallets: ['apple'],
    defaultWallet: 'apple',
    activeWallet: 'apple',
    canPushCard: false,
    isCardPushed: true,
  };
  const lost = { answers: { [`GET ${SECRET}`]: { status: 500 } }, settings: { cardPushStatus } };
  expect((await findStatus('amelia@varbo.example', {}, lost)).status).toBe(cardPushStatus);
  expect(told('pushNotifications', 'deleteTags')).toHaveLength(1);
});

test('in a country where no wallet takes the card, its wallet tags are deleted', async () => {
  const { status, superProperties } = await findStatus('niamh@varbo.example');
  expect(status).toMatchObject(NOT_ACTIVE);
  expect(superProperties).toMatchObject({ activePaymentService: 'unavailable', defaultWallet: 'no-default' });
  expect(told('pushNotifications', 'deleteTags')).toEqual([[['activePaymentService', 'defaultWallet']]]);
});

test('in a test build the developer sets the card’s wallet status', async () => {
  jest.replaceProperty(Config, 'IS_TEST_BUILD', true);
  const { status, paths } = await findStatus('amelia@varbo.example');
  expect(status).toMatchObject({ activeWallet: 'apple', canPushCard: false });
  expect(paths).not.toContain(SECRET);
});

test('the device tells whether it can pay inside the app', async () => {
  const app = startSagas([watchSettingsSagas]);
  app.dispatch(fetchDevicePaymentStatusRequest());
  await app.until(fetchDevicePaymentStatusSuccess);
  expect(app.getState().settings.devicePaymentStatus).toEqual({ canMakePayments: true, canSetupCards: true });
  fail('deviceWallet', 'getInAppPaymentStatus', Object.assign(new Error('Locked'), { code: 'E7' }));
  app.dispatch(fetchDevicePaymentStatusRequest());
  const { payload } = await app.until(fetchDevicePaymentStatusError);
  expect(payload).toEqual({ message: 'Locked', statusCode: 'E7' });
});

test('a customer who sets up their wallet outside the app can pay with it as soon as they are back', async () => {
  const devicePaymentStatus = { canMakePayments: false, canSetupCards: true };
  const app = startSagas([watchSettingsSagas], { state: { settings: { devicePaymentStatus } } });
  app.dispatch(setAppState('background'));
  app.dispatch(setAppState('active'));
  await new Promise((resolve) => setTimeout(resolve));
  expect(app.getState().settings.devicePaymentStatus?.canMakePayments).toBe(true);
});
