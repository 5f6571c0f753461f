import { AppState, type AppStateStatus } from 'react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { initDD } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { appStartAuth, renewTokenRequest, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { lose, secrets, settled, startSession, storeSession } from '@/testing/session';

jest.mock('@/platform/keyStore');

test.each([
  { isPasscodeOn: true, passcode: true, biometrics: 'false', lock: 'PASSCODE' },
  { isPasscodeOn: true, passcode: false, biometrics: 'false', lock: 'NONE' },
  { isPasscodeOn: true, passcode: false, biometrics: 'true', lock: 'BIOMETRICS' },
  { isPasscodeOn: undefined, passcode: true, biometrics: 'false', lock: 'PASSCODE' },
  { isPasscodeOn: false, passcode: true, biometrics: 'false', lock: 'NONE' },
  { isPasscodeOn: false, passcode: false, biometrics: 'true', lock: 'BIOMETRICS' },
  { isPasscodeOn: false, passcode: false, biometrics: 'yes', lock: 'NONE' },
])('a customer comes back to the app or to its lock: %j', async (given) => {
  const { isPasscodeOn, passcode, biometrics, lock } = given;
  storeSession(passcode ? { '826_anna1example.comPASSCODE': '0123' } : {});
  await keyValueStore.setItem(StorageKey.BIOMETRICS_LOGIN_ENABLED, biometrics);
  const app = startSession({
    state: {
      flags: { [BooleanFlag.PASSCODE]: isPasscodeOn },
      request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } },
    },
  });
  app.dispatch(appStartAuth());
  await app.until(lock === 'NONE' ? renewTokenRequest.start : setActiveRouter);
  const { activeRouter, lock: found } = app.getState().auth;
  expect([found, activeRouter]).toEqual([lock, lock === 'NONE' ? undefined : 'AWAITING_REAUTH']);
});

test('whether the app is locked is decided once the flags are there, but a guest need not wait', async () => {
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

test('a session that only the key store knows signs nobody in, but device token and passcode stay', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession({ state: { auth: { formattedCustomerId: undefined } } });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  await settled();
  expect(app.getState().auth.activeRouter).toBe('GUEST');
  expect([...secrets.keys()]).toEqual(['826_anna1example.comDEVICE_TOKEN', '826_anna1example.comPASSCODE']);
});

test('a customer who has just signed up comes back, even if their id has yet to be fetched', async () => {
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

test('a passcode that cannot be read locks the app', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  lose('get', 'PASSCODE');
  const app = startSession({
    state: { request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } } },
  });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
});

test('a session that a locked phone does not give is kept until the customer opens the app', async () => {
  const addListener = jest.spyOn(AppState, 'addEventListener');
  const become = (state: AppStateStatus) => {
    AppState.currentState = state;
    for (const [, listener] of addListener.mock.calls) listener(state);
  };
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const app = startSession({ state: { request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } } } });
  become('background');
  fail('secureStore', 'getItem', new Error('User interaction is not allowed'));
  app.dispatch(appStartAuth());
  await new Promise((resolve) => setTimeout(resolve, 500));
  expect(app.getState().auth.activeRouter).toBeUndefined();
  clearJournal();
  become('active');
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
});

test('a mistake while it is decided who gets in leads to the welcome screen, and is logged', async () => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  storeSession();
  fail('keyValueStore', 'getItem', new Error('disk full'), 1);
  const app = startSession({ state: { request: { [fetchFeatureFlags.loadingKey]: { status: 'SUCCESS' } } } });
  app.dispatch(appStartAuth());
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('GUEST');
  expect(told('remoteLogging', 'error').map(([text]) => text)).toEqual(['handleAppStartAuth: disk full']);
});
