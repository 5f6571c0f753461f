import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/domain/sessionStorageKey';
import { appStartAuth, renewTokenRequest, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { startSession, storeSession } from './testSession';

jest.mock('@/platform/keyStore');

const LOCKED = setActiveRouter('AWAITING_REAUTH');
const RESUMED = renewTokenRequest.start();

test.each([
  { lock: true, passcode: true, biometrics: 'false', outcome: LOCKED },
  { lock: true, passcode: false, biometrics: 'true', outcome: RESUMED },
  { lock: false, passcode: true, biometrics: 'false', outcome: RESUMED },
  { lock: false, passcode: false, biometrics: 'true', outcome: LOCKED },
  { lock: false, passcode: false, biometrics: 'yes', outcome: RESUMED },
])('a customer comes back to the app or to its lock: %j', async ({ lock, passcode, biometrics, outcome }) => {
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
  expect(app.actions[1]).toEqual(outcome);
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
