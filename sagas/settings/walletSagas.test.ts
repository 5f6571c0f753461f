import { Config } from '@/app/config/buildConfig';
import { initMixpanel } from '@/app/services/analytics';
import { preparePushProvisioning } from '@/app/services/deviceWallet';
import { clearJournal, fail, told } from '@/platform/journal';
import type { CustomerState } from '@/state/customer/types';
import {
  fetchDevicePaymentStatusError,
  fetchDevicePaymentStatusRequest,
  fetchDevicePaymentStatusSuccess,
  updateCardPushStatus,
} from '@/state/settings/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchSettingsSagas } from './settingsSagas';

const SPEND = '/customer-api/v2/spend';
const SECRET = '/customer-api/virtualcarddetail/cardsecret/totp';
const NOT_ACTIVE = { activeWallet: null, canPushCard: false, isCardPushed: false };

beforeEach(async () => {
  clearJournal();
  await initMixpanel(undefined, 'token');
  preparePushProvisioning();
});
afterEach(() => jest.restoreAllMocks());

/** Ends when the tags tell how the card stands. */
async function findStatus(email: string, customer: Partial<CustomerState> = {}) {
  const { state, answers } = signInAs(email);
  const app = startSagas([watchSettingsSagas], { state: { ...state, customer }, answers });
  app.dispatch(updateCardPushStatus());
  while (![...told('pushNotifications', 'sendTags'), ...told('pushNotifications', 'deleteTags')].length) {
    await new Promise((resolve) => setTimeout(resolve));
  }
  return {
    status: app.getState().settings.cardPushStatus,
    paths: app.requests.map(({ path }) => path),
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

test('a customer who may not pay in stores is shown the wallets alone', async () => {
  const customerSpend = { currency: 'GBP', inStoreAvailable: false } as const;
  const { status, paths } = await findStatus('amelia@varbo.example', { customerSpend });
  expect(status).toEqual({ availableWallets: ['apple'], defaultWallet: 'apple', ...NOT_ACTIVE });
  expect(paths).not.toContain(SPEND);
  expect(paths).not.toContain(SECRET);
});

test('a card without a token, as before the e-mail is verified, has no wallet', async () => {
  const { status } = await findStatus('ben@varbo.example');
  expect(status).toEqual({ availableWallets: null, defaultWallet: null, ...NOT_ACTIVE });
});

test('where no wallet takes the card nothing is stored and the tags are taken away', async () => {
  const { status, superProperties } = await findStatus('niamh@varbo.example');
  expect(status).toBeNull();
  expect(superProperties).toMatchObject({ activePaymentService: 'unavailable', defaultWallet: 'no-default' });
  expect(told('pushNotifications', 'deleteTags')).toEqual([[['activePaymentService', 'defaultWallet']]]);
});

test('in a test build the developer says how the card stands', async () => {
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
