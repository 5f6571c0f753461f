import { authClient, client, vgsClient } from '@/api/clients';
import { clearJournal, fail, journal, told } from '@/platform/journal';
import { liveChat } from '@/platform/liveChat';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { initSocure } from '@/services/deviceRisk';
import { initDD } from '@/services/logging';
import { watchAuthSignOutSagas } from '@/session/signOutSagas';
import { Config } from '@/shared/config/buildConfig';
import { CountryCode } from '@/shared/domain/country';
import {
  codePushReady,
  fetchPromoInfo,
  hideSplashScreen,
  identifyIntercomUser,
  initialiseIntercom,
  sendSocureData,
  setAppCountry,
  setSplashScreenHidden,
  updateAxiosClients,
} from '@/state/app/actions';
import { logOutRequest } from '@/state/auth/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { initialiseSDKs } from '@/state/init';
import { setSocureUUID } from '@/state/signUp/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { startSagas } from '@/testing/startSagas';
import { watchAppSagas } from './appSagas';
import { watchInitSDKSagas } from './initSDKSagas';

const PROMO = 'GET /gb.api-eu-ew1-prod./customer-api/v2/meta/promo-info';
const PROMO_US = 'GET /us.api-na-ue1-prod./customer-api/v2/meta/promo-info';
const answers = {
  [PROMO]: { data: { rewardsPercentage: 5 } },
  [PROMO_US]: { data: { rewardsPercentage: 3 } },
};

describe('the splash screen', () => {
  test('goes once the first screen is ready and the update check has ended, and later at each request', () => {
    const app = startSagas([watchAppSagas]);
    const isHidden = () => app.getState().app.splashScreenHidden;
    app.dispatch(hideSplashScreen());
    expect(isHidden()).toBe(false);
    app.dispatch(codePushReady());
    expect(isHidden()).toBe(true);
    app.dispatch(setSplashScreenHidden(false));
    app.dispatch(logOutRequest());
    expect(isHidden()).toBe(true);
  });
});

describe('a change of the country', () => {
  afterEach(() => {
    jest.restoreAllMocks();
  });

  test('points every client at the new country and fetches its promotion figures', async () => {
    const app = startSagas([watchAppSagas], { answers });
    app.dispatch(setAppCountry(CountryCode.US));
    await app.until(fetchPromoInfo.success);
    expect(app.getState().app).toMatchObject({ locale: 'en-US', promoInfo: { rewardsPercentage: 3 } });
    expect(client.defaults.baseURL).toMatch(/\/us\.api-na-ue1-prod\.$/);
    expect(authClient.defaults.baseURL).toBe(client.defaults.baseURL);
    expect(vgsClient.defaults.baseURL).toMatch(/\/us\.vgs\.api-na-ue1-prod\.$/);
  });

  test.each([
    ['keeps a test build in the chosen environment', true, { env: 'Staging' }, 'gb.api-eu-ew1-staging'],
    ['points a store build at Production', false, { env: 'Staging' }, 'gb.api-eu-ew1-prod.'],
    ['keeps to the back end of the account', true, { country: CountryCode.GB }, 'gb.api-eu-ew1-prod.'],
  ] as const)('%s, whatever country a developer previews', async (_, isTestBuild, stored, host) => {
    jest.replaceProperty(Config, 'IS_TEST_BUILD', isTestBuild);
    const app = startSagas([watchAppSagas], { state: { app: stored, mock: { country: CountryCode.US } } });
    app.dispatch(updateAxiosClients.start());
    await app.until(updateAxiosClients.success);
    expect(client.defaults.baseURL).toMatch(new RegExp(`/${host}$`));
  });

  test('cancels an earlier one that is still under way, so that only the new country gets requests', async () => {
    const app = startSagas([watchAppSagas], { answers });
    app.dispatch(setAppCountry(CountryCode.GB));
    app.dispatch(setAppCountry(CountryCode.US));
    await app.until(fetchPromoInfo.success);
    expect(app.requests.map(({ path }) => path)).toEqual([PROMO_US.slice(4)]);
  });

  test('is completed even if the card vault cannot be set up', async () => {
    fail('cardVault', 'initialize', new Error('No vault'), 1);
    const app = startSagas([watchAppSagas], { answers });
    app.dispatch(setAppCountry(CountryCode.GB));
    await app.until(updateAxiosClients.success);
  });
});

describe('the live chat', () => {
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  test.each([
    ['7700900001', '+447700900001'],
    [undefined, undefined],
  ])('knows the customer whom the back end vouches for (phone number %s)', async (contactNumber, phone) => {
    const customerDetails = makeCustomerDetails({ userHashIOS: 'hash', contactNumber });
    const app = startSagas([watchAppSagas], { state: { customer: { customerDetails } } });
    app.dispatch(initialiseIntercom.start());
    await app.until(identifyIntercomUser.success);
    expect(told('liveChat', 'updateUser').at(-1)).toEqual([{ name: 'Samuel Jones', userId: '1', phone }]);
  });

  test.each([
    ['nobody', undefined],
    ['the next customer', 2],
  ])('belongs to %s if the customer signs out while it is still logging them in', async (_, next) => {
    jest.useFakeTimers();
    let user: string | undefined;
    jest.spyOn(liveChat, 'login').mockImplementation(async ({ userId }) => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      if (user) throw Object.assign(new Error('Somebody is logged in'), { code: '3002' });
      user = userId;
    });
    jest.spyOn(liveChat, 'logout').mockImplementation(async () => {
      user = undefined;
    });
    const customerDetails = makeCustomerDetails({ userHashIOS: 'hash' });
    const app = startSagas([watchAppSagas, watchAuthSignOutSagas], {
      state: { customer: { customerDetails } },
    });
    app.dispatch(initialiseIntercom.start());
    await jest.advanceTimersByTimeAsync(500);
    app.dispatch(logOutRequest());
    if (next) {
      app.dispatch(fetchCustomerDetails.success({ ...customerDetails, customerId: next }));
      app.dispatch(initialiseIntercom.start());
    }
    await jest.advanceTimersByTimeAsync(5000);
    expect(user).toBe(next && String(next));
    expect(app.actions.filter(identifyIntercomUser.success.match)).toHaveLength(next ? 1 : 0);
  });

  test('does not start in Ireland, which is no fault', async () => {
    await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
    clearJournal();
    const sagas = [watchAppSagas, watchLoggerSagas];
    const app = startSagas(sagas, { state: { app: { country: CountryCode.IE } } });
    app.dispatch(initialiseIntercom.start());
    await app.until(initialiseIntercom.error);
    expect(told('remoteLogging', 'error')).toEqual([]);
  });
});

test('device-risk data are sent once, however often they are asked for', async () => {
  await initSocure();
  const app = startSagas([watchAppSagas], { state: { app: { country: CountryCode.US } } });
  app.dispatch(sendSocureData());
  app.dispatch(sendSocureData());
  await app.until(setSocureUUID);
  app.dispatch(sendSocureData());
  expect(told('deviceRisk', 'sendData')).toHaveLength(1);
});

const SDKS = [
  'sessionRecording.setupAndStartRecording',
  'flags.configure',
  'remoteLogging.initialise',
  'analytics.initialise',
];
test.each(SDKS)('if %s fails, the app still starts, with the country of the device', async (failing) => {
  clearJournal();
  const [sdk = '', operation = ''] = failing.split('.');
  fail(sdk, operation, new Error('No start'));
  const app = startSagas([watchInitSDKSagas]);
  app.dispatch(initialiseSDKs.start());
  await app.until(initialiseSDKs.success);
  expect(app.getState().app.country).toBe(CountryCode.US);
  const asked = journal.map((entry) => `${entry.sdk}.${entry.operation}`);
  expect(asked).toEqual(expect.arrayContaining(SDKS));
});

test.each([
  [CountryCode.IE, CountryCode.IE],
  ['276', CountryCode.US],
])('a device that has stored the country %s starts in %s', async (stored, expected) => {
  const app = startSagas([watchInitSDKSagas], { state: { app: { country: stored as CountryCode } } });
  app.dispatch(initialiseSDKs.start());
  await app.until(initialiseSDKs.success);
  expect(app.getState().app.country).toBe(expected);
});
