import { clearJournal, fail, told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { initDD } from './logging';
import { onesignalIdentify, onesignalLogout } from './pushIdentity';

jest.mock('@/platform/keyStore');

const KEY = 'ONESIGNAL_SIGNED_CUSTOMER_ID';
const ANN = {
  formattedCustomerId: 'W1',
  pushNotificationSignedCustomerId: 'signed-W1',
  pushNotificationSignedCustomerEmailId: 'signed-mail',
};

const push = (operation: string) => told('pushNotifications', operation);
const logged = () => ['info', 'warn', 'error'].flatMap((level) => told('remoteLogging', level));
/** Waits until the push service has answered everything. */
const answers = () => jest.runAllTimersAsync();

beforeEach(async () => {
  jest.useFakeTimers();
  await initDD({ clientToken: 'key', environmentName: 'SIT', rumAppId: 'app' });
  await secureStore.removeItem(KEY);
  clearJournal();
});
afterEach(() => jest.useRealTimers());

test('the push service learns who signed in, and the log learns neither e-mail nor signature', async () => {
  await onesignalIdentify({ email: 'Ann@Mail.test', response: ANN });
  expect(push('setEmail')).toEqual([['ann@mail.test', 'signed-mail']]);
  expect(push('setExternalUserId')).toEqual([['W1', 'signed-W1']]);
  expect(await secureStore.getItem(KEY)).toBe('signed-W1');
  await answers();
  expect(JSON.stringify(logged())).not.toMatch(/ann@|signed-/i);
});

test.each([
  ['without an e-mail', undefined, ANN, [0, 1]],
  [
    'without a signed e-mail',
    'ann@mail.test',
    { ...ANN, pushNotificationSignedCustomerEmailId: undefined },
    [0, 1],
  ],
  ['without a signed id', 'ann@mail.test', { ...ANN, pushNotificationSignedCustomerId: undefined }, [1, 0]],
  ['without an id', 'ann@mail.test', { ...ANN, formattedCustomerId: undefined }, [1, 0]],
])('%s, the push service gets only the rest of the identity', async (_case, email, response, calls) => {
  await onesignalIdentify({ email, response });
  expect([push('setEmail').length, push('setExternalUserId').length]).toEqual(calls);
  expect(await secureStore.getItem(KEY)).toBe(calls[1] ? 'signed-W1' : null);
});

test('a signature that cannot be stored does not stop the sign-in', async () => {
  fail('secureStore', 'setItem');
  await onesignalIdentify({ response: ANN });
  expect(logged().at(-1)?.[0]).toBe('OneSignal: Catastrophic error in identify function');
});

test('signing out removes id, e-mail and signature, even one that an earlier build stored elsewhere', async () => {
  await keyValueStore.setItem(KEY, 'signed-W1');
  await onesignalLogout();
  await answers();
  expect([push('removeExternalUserId').length, push('logoutEmail').length]).toEqual([1, 1]);
  expect(await keyValueStore.getItem(KEY)).toBeNull();
  clearJournal();
  await onesignalLogout();
  expect(push('removeExternalUserId')).toEqual([]);
  expect(logged().at(-1)?.[0]).toBe('OneSignal: tried to log out but signedCustomerId not present');
});

test('a removal that is answered after the next sign-in leaves the next customer alone', async () => {
  await onesignalIdentify({ response: ANN });
  await onesignalLogout();
  await onesignalIdentify({ response: { ...ANN, pushNotificationSignedCustomerId: 'signed-W2' } });
  await answers();
  expect(await secureStore.getItem(KEY)).toBe('signed-W2');
  expect(push('logoutEmail')).toEqual([]);
});

test.each([
  ['email was not set or already logged out', 'info', "known error occured: 'email was not set"],
  [
    { error: 'Failed due to network failure. Will retry on next sync.' },
    'info',
    "'failed due to network failure'",
  ],
  [{ error: 'No such device' }, 'error', 'unknown error occurred: No such device'],
  [{ error: 7 }, 'error', 'unknown error type'],
])('an e-mail that could not be logged out (%j) is logged at level %s', async (failure, level, text) => {
  await onesignalIdentify({ response: ANN });
  fail('pushNotifications', 'logoutEmail', failure);
  await onesignalLogout();
  await answers();
  expect(told('remoteLogging', level).at(-1)?.[0]).toContain(text);
});
