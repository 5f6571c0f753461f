import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { biometrics as device } from '@/platform/biometrics';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { appStartAuth, renewTokenRequest, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { startSession, storeSession } from './testSession';

jest.mock('@/platform/keyStore');

const LOCKED = setActiveRouter('AWAITING_REAUTH');
const RESUMED = renewTokenRequest.start();
const REFUSED = setActiveRouter('GUEST');

test.each([
  { lock: true, passcode: true, biometrics: 'false', outcome: LOCKED },
  { lock: true, passcode: false, biometrics: 'false', outcome: RESUMED },
  { lock: true, passcode: false, biometrics: 'true', outcome: RESUMED },
  { lock: true, passcode: false, biometrics: 'true', isRecognised: false, outcome: REFUSED },
  { lock: undefined, passcode: true, biometrics: 'false', outcome: LOCKED },
  { lock: false, passcode: true, biometrics: 'false', outcome: RESUMED },
  { lock: false, passcode: false, biometrics: 'true', outcome: LOCKED },
  { lock: false, passcode: false, biometrics: 'yes', outcome: RESUMED },
])('a customer comes back to the app or to its lock: %j', async (given) => {
  const { lock, passcode, biometrics, isRecognised = true, outcome } = given;
  jest.spyOn(device, 'authenticate').mockResolvedValue({ success: isRecognised });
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
