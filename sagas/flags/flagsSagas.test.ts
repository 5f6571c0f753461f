import { setFlag } from '@/platform/flags';
import { clearJournal, fail, silence, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { initLaunchDarkly } from '@/services/flags/flagClient';
import { BooleanFlag, NumericFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { CountryCode } from '@/shared/domain/country';
import { completeAuthDetails, logOutRequest, logOutSuccess } from '@/state/auth/actions';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify, fetchSingleFeatureFlag } from '@/state/flags/actions';
import { setCardPushStatus } from '@/state/settings/actions';
import { makeCustomerDetails } from '@/testing/fixtures';
import { startSagas } from '@/testing/startSagas';
import { watchFlagsSagas } from './flagsSagas';

let mockDetails: Promise<void> | undefined;
jest.mock('@/sagas/customer/customerDetailsSaga', () => ({
  *handleFetchCustomerDetails() {
    yield mockDetails;
  },
}));

const REGISTERED = '2024-05-01T10:15:00Z';
const CUSTOMER = { customerId: 12, emailId: 'Ann@Mail.test' };
const WALLET = {
  availableWallets: null,
  defaultWallet: null,
  activeWallet: 'apple',
  canPushCard: true,
  isCardPushed: false,
} as const;

const start = (country: CountryCode = CountryCode.GB) =>
  startSagas([watchFlagsSagas], {
    state: {
      app: { country },
      auth: { customer: CUSTOMER },
      customer: {
        customerDetails: makeCustomerDetails({ registrationDate: REGISTERED, idvRequired: true }),
      },
    },
  });

const typesOf = ({ actions }: ReturnType<typeof start>) =>
  actions.map(({ type }) => type.replace('@FLAGS/FETCH_FEATURE_FLAGS', 'FLAGS'));
const logged = (level: string) => told('remoteLogging', level).map(([text]) => text);

beforeEach(async () => {
  clearJournal();
  await initLaunchDarkly({ mobileKeys: { GB: 'gb', US: 'us' } });
  await initDD({ clientToken: 'key', environmentName: 'SIT', rumAppId: 'app' });
  await initMixpanel(undefined, 'token');
});
afterEach(() => jest.useRealTimers());

describe('a fetch of all flags', () => {
  test.each([
    [CountryCode.GB, true, false, 10000],
    [CountryCode.US, false, true, 10000],
    [CountryCode.IE, false, false, 0],
  ])('in country %s falls back on its defaults at once', async (country, referral, rewards, timeout) => {
    jest.useFakeTimers();
    const app = start(country);
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await jest.advanceTimersByTimeAsync(0);
    const { flags } = app.getState();
    expect(Object.keys(flags)).toHaveLength(66);
    expect(flags[BooleanFlag.SHOW_REFERRAL]).toBe(referral);
    expect(flags[BooleanFlag.REWARDS_TOGGLE_ENABLED]).toBe(rewards);
    expect(flags[NumericFlag.MOBILE_LOADING_OVERLAY_WARN_TIMEOUT]).toBe(timeout);
    expect(typesOf(app)).not.toContain('FLAGS_IDENTIFY_API_SUCCESS');
    expect(told('analytics', 'track')).toEqual([
      ['launch_darkly_flag_fetch', { $duration: expect.any(Number) }],
    ]);
  });

  test('that fails keeps the flags and ends every wait, without a toast', async () => {
    const app = start();
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await app.until(fetchFeatureFlags.success);
    const before = app.getState().flags;
    fail('flags', 'variation', new Error('Offline'));
    app.dispatch(fetchFeatureFlags.start({ identify: true }));
    const { payload } = await app.until(fetchFeatureFlagsIdentify.error);
    expect(payload).toEqual({ message: 'Offline', silent: true, skipLogging: true });
    expect(typesOf(app)).toContain('FLAGS_API_ERROR');
    expect(app.getState().flags).toBe(before);
    expect(logged('error')).toEqual(['LaunchDarkly: Offline']);
  });

  test('that gets no answer ends within seconds', async () => {
    jest.useFakeTimers();
    silence('flags', '*');
    const app = start();
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await jest.advanceTimersByTimeAsync(6000);
    expect(typesOf(app)).toEqual(['FLAGS_API_REQUEST', 'FLAGS_API_ERROR']);
  });

  test('that a newer one cuts off still ends the wait for the customer’s flags', async () => {
    const app = start();
    app.dispatch(fetchFeatureFlags.start({ identify: true }));
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await app.until(fetchFeatureFlagsIdentify.success);
    expect(typesOf(app)).toEqual([
      'FLAGS_API_REQUEST',
      'FLAGS_API_REQUEST',
      'FLAGS_API_SUCCESS',
      'FLAGS_IDENTIFY_API_SUCCESS',
    ]);
  });

  test.each([
    [3, 1500, []],
    [10, 4500, ['LaunchDarkly: starting offline']],
  ])('waits while the client is not ready (%i checks)', async (times, wait, warnings) => {
    jest.useFakeTimers();
    fail('flags', 'isInitialized', new Error('Not yet'), times);
    const app = start();
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await jest.advanceTimersByTimeAsync(wait - 1);
    expect(typesOf(app)).toEqual(['FLAGS_API_REQUEST']);
    await jest.advanceTimersByTimeAsync(1);
    expect(typesOf(app)).toEqual(['FLAGS_API_REQUEST', 'FLAGS_API_SUCCESS']);
    expect(logged('warn')).toEqual(warnings);
  });

  test.each([
    [false, 'the service', 0, false],
    [false, 'nobody', 10, undefined],
    [true, 'the client from before', 10, true],
  ])('turns passcodes off only if the service says so: %j, said by %s', async (value, _, failures, known) => {
    jest.useFakeTimers();
    await setFlag(BooleanFlag.PASSCODE, value);
    fail('flags', 'isInitialized', new Error('Not yet'), failures);
    const app = start();
    app.dispatch(fetchFeatureFlags.start({ identify: false }));
    await jest.advanceTimersByTimeAsync(5000);
    expect(typesOf(app)).toContain('FLAGS_API_SUCCESS');
    expect(app.getState().flags[BooleanFlag.PASSCODE]).toBe(known);
    await setFlag(BooleanFlag.PASSCODE, undefined);
  });
});

describe('the flag service', () => {
  const identified = () => told('flags', 'identify').map(([context]) => context);

  test('learns after a sign-in who the customer is, with the data that rollouts depend on', async () => {
    const app = start();
    app.dispatch(completeAuthDetails.success({ customer: CUSTOMER }));
    await app.until(fetchFeatureFlagsIdentify.success);
    expect(identified()).toEqual([
      expect.objectContaining({
        kind: 'user',
        key: '12',
        anonymous: false,
        releaseNumber: 4120,
        emailId: 'ann@mail.test',
        registrationMins: new Date(REGISTERED).getMinutes(),
        registrationDate: '2024-05-01T10:15:00.000Z',
        idvRequired: true,
      }),
    ]);
  });

  test('learns of a change of the wallet', async () => {
    const app = start();
    app.dispatch(setCardPushStatus(WALLET));
    await app.until(fetchFeatureFlagsIdentify.success);
    expect(identified()).toEqual([expect.objectContaining({ key: '12', wallet: 'apple' })]);
  });

  test.each([
    [1, fetchFeatureFlagsIdentify.success],
    [2, fetchFeatureFlagsIdentify.error],
  ])('ends the wait for the customer’s flags even if it refuses %i times', async (times, outcome) => {
    fail('flags', 'identify', new Error('Refused'), times);
    const app = start();
    app.dispatch(completeAuthDetails.success({ customer: CUSTOMER }));
    await app.until(outcome);
    expect(identified()).toHaveLength(2);
  });

  test('does not hear of a customer who signs out while their details are fetched', async () => {
    let answer = () => {};
    mockDetails = new Promise((resolve) => {
      answer = resolve;
    });
    const app = start();
    app.dispatch(completeAuthDetails.success({ customer: CUSTOMER }));
    app.dispatch(logOutRequest());
    app.dispatch(logOutSuccess());
    answer();
    await app.until(fetchFeatureFlags.success);
    expect(identified()).toEqual([expect.objectContaining({ anonymous: true })]);
    mockDetails = undefined;
  });

  test('knows only the device after a sign-out', async () => {
    const app = start();
    app.dispatch(logOutSuccess());
    await app.until(fetchFeatureFlags.success);
    expect(identified()).toEqual([expect.objectContaining({ anonymous: true })]);
    expect(typesOf(app)).not.toContain('FLAGS_IDENTIFY_API_SUCCESS');
  });
});

describe('a single flag', () => {
  test('changes alone, also when another one changes at the same time', async () => {
    const changed = [BooleanFlag.VOUCHERS, BooleanFlag.OUTAGE];
    const app = start();
    for (const flag of changed) await setFlag(flag, true);
    for (const flag of changed) app.dispatch(fetchSingleFeatureFlag.start({ flag }));
    await new Promise((resolve) => setTimeout(resolve));
    expect(app.getState().flags).toEqual({ [BooleanFlag.VOUCHERS]: true, [BooleanFlag.OUTAGE]: true });
    for (const flag of changed) await setFlag(flag, undefined);
  });

  test('leaves passcodes as they are if the service does not answer', async () => {
    jest.useFakeTimers();
    await setFlag(BooleanFlag.PASSCODE, false);
    fail('flags', 'isInitialized');
    const app = start();
    app.dispatch(fetchSingleFeatureFlag.start({ flag: BooleanFlag.PASSCODE }));
    await jest.advanceTimersByTimeAsync(5000);
    expect(app.getState().flags).toEqual({});
    await setFlag(BooleanFlag.PASSCODE, undefined);
  });

  test("has the country's default if the caller's default is false", async () => {
    const app = start();
    app.dispatch(fetchSingleFeatureFlag.start({ flag: BooleanFlag.ARKOSE_LOGIN, defaultValue: false }));
    expect((await app.until(fetchSingleFeatureFlag.success)).payload).toMatchObject({ value: true });
  });
});
