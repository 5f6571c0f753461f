import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { appStartAuth, renewTokenRequest, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { lose, secrets, settled, startSession, storeSession } from './testSession';

jest.mock('@/platform/keyStore');

const LOCKED = setActiveRouter('AWAITING_REAUTH');
const RESUMED = renewTokenRequest.start();

test.each([
  { lock: true, passcode: true, biometrics: 'false', outcome: LOCKED },
  { lock: true, passcode: false, biometrics: 'false', outcome: RESUMED },
  { lock: true, passcode: false, biometrics: 'true', outcome: LOCKED },
  { lock: undefined, passcode: true, biometrics: 'false', outcome: LOCKED },
  { lock: false, passcode: true, biometrics: 'false', outcome: RESUMED },
  { lock: false, passcode: false, biometrics: 'true', outcome: LOCKED },
  { lock: false, passcode: false, biometrics: 'yes', outcome: RESUMED },
])('a customer comes back to the app or to its lock: %j', async (given) => {
  const { lock, passcode, biometrics, outcome } = given;
  storeSession(passcode ? { '826_anna1example.comPASSCODE': '0123' } : {});
  await keyValueStore.setItem(StorageKey.BIOMETRICS_LOGIN_ENABLED, biometrics);
  const app = startSession({
    state: {
      flags: { [BooleanFlag.PASSCODE]: lock },
      request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } },
    },
  });
  app.dispatch(appStartAuth());
  await app.until(outcome);
  expect(app.getState().auth.isPasscodeAsked).toBe(lock !== false && passcode);
});

test('the decision waits for the flags, a guest does not', async () => {
  const guest = startSession();
  guest.dispatch(appStartAuth());
  await guest.until(setActiveRouter);
  expect(guest.getState().auth.activeRouter).toBe('GUEST');

  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession();
  app.dispatch(appStartAuth());
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(app.getState().auth.activeRouter).toBeUndefined();
  app.dispatch(fetchFeatureFlags.success({ [BooleanFlag.PASSCODE]: true }));
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
});

test('only who is known to be signed in here comes back, and they keep what is their own', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession({ state: { auth: { formattedCustomerId: undefined } } });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  await settled();
  expect(app.getState().auth.activeRouter).toBe('GUEST');
  expect([...secrets.keys()]).toEqual(['826_anna1example.comDEVICE_TOKEN', '826_anna1example.comPASSCODE']);
});

test('a sign-up that has just been finished counts, whatever else is still to be fetched', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession({
    state: {
      auth: { formattedCustomerId: undefined, isSignedUp: true },
      request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } },
    },
  });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
});

test('a passcode that can not be read locks the app', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  lose('get', 'PASSCODE');
  const app = startSession({
    state: { request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } } },
  });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
});
