import { clearJournal, fail, journal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { checkPasscode, logOutSuccess, savePasscode, savePasscodeRequest } from '@/state/auth/actions';
import { globalLoaderRequest } from '@/state/globalLoader';
import { lose, secrets, settled, startSession, storeSession, watchNavigation } from '@/testing/session';

jest.mock('@/platform/keyStore');

const showError = jest.spyOn(toast, 'error').mockImplementation();
const PASSCODE_KEY = '826_anna1example.comPASSCODE';

beforeEach(() => {
  clearJournal();
  storeSession();
});

test('a saved passcode opens the app, at the last attempt too', async () => {
  const app = startSession();
  app.dispatch(savePasscode('0123'));
  await app.until(savePasscodeRequest.success);
  expect(secrets.get(PASSCODE_KEY)).toBe('0123');
  app.dispatch(checkPasscode.start({ passcodeAttempt: '0321', attemptNumber: 4 }));
  await app.until(checkPasscode.success);
  app.dispatch(checkPasscode.start({ passcodeAttempt: '0123', attemptNumber: 5 }));
  await app.until(globalLoaderRequest);
  expect([...secrets.keys()].filter((key) => key.endsWith('MISSES'))).toEqual([]);
  const { activeRouter, isPasscodeMatch } = app.getState().auth;
  expect([activeRouter, isPasscodeMatch]).toEqual(['APP', true]);
});

test('a passcode that cannot be stored leaves nothing behind and says so', async () => {
  const app = startSession({
    state: {
      customer: { customerDetails: { customerId: 7, firstName: 'Anna', lastName: 'Lee', emailId: 'a@b.c' } },
    },
  });
  fail('secureStore', 'setItem', new Error('full'), 1);
  app.dispatch(savePasscode('0123'));
  await app.until(savePasscodeRequest.error);
  expect(secrets.has(PASSCODE_KEY)).toBe(false);
});

test('the fifth wrong attempt removes the passcode and signs out, even after a restart of the app', async () => {
  const routes = watchNavigation();
  secrets.set(PASSCODE_KEY, '0123');
  const state = { auth: { activeRouter: 'AWAITING_REAUTH' } } as const;
  const former = startSession({ state });
  for (const attemptNumber of [1, 2, 3, 4]) {
    former.dispatch(checkPasscode.start({ passcodeAttempt: '123', attemptNumber }));
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  expect(secrets.get(PASSCODE_KEY)).toBe('0123');
  expect(former.getState().auth.activeRouter).toBe('AWAITING_REAUTH');
  former.stop();

  const app = startSession({ state });
  app.dispatch(checkPasscode.start({ passcodeAttempt: '0124', attemptNumber: 1 }));
  await app.until(logOutSuccess);
  await settled();
  expect([...secrets.keys()]).toEqual(['826_anna1example.comDEVICE_TOKEN']);
  expect(app.getState().auth.activeRouter).toBe('GUEST');
  expect(routes).toEqual([{ name: 'SignIn' }]);
  expect(showError).toHaveBeenCalledTimes(1);
});

test.each([
  ['a passcode cannot be read', 'get', 'PASSCODE'],
  ['an attempt cannot be counted', 'set', 'PASSCODE_MISSES'],
] as const)(
  'when %s, the passcode is removed and the customer has to sign in with their password',
  async (_, operation, name) => {
    await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
    secrets.set(PASSCODE_KEY, '0123');
    lose(operation, name);
    const app = startSession({ state: { auth: { activeRouter: 'AWAITING_REAUTH' } } });
    app.dispatch(checkPasscode.start({ passcodeAttempt: '0123', attemptNumber: 1 }));
    await app.until(logOutSuccess);
    await settled();
    expect([...secrets.keys()]).toEqual(['826_anna1example.comDEVICE_TOKEN']);
    expect(app.getState().auth.activeRouter).toBe('GUEST');
    const [[, { error }]] = told('remoteLogging', 'error') as [[string, { error: Error }]];
    expect(error.message).toBe(operation === 'get' ? 'key lost' : 'The attempt is not counted');
    expect(JSON.stringify(journal)).not.toContain('0123');
  },
);

test('an attempt counts even if the app is ended before the passcode is compared', async () => {
  secrets.set(PASSCODE_KEY, '0123');
  secrets.set(`${PASSCODE_KEY}_MISSES`, '5');
  const app = startSession();
  app.dispatch(checkPasscode.start({ passcodeAttempt: '0123', attemptNumber: 1 }));
  await app.until(logOutSuccess);
  expect(app.getState().auth.isPasscodeMatch).toBe(false);
});
