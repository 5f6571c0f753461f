import { call } from 'typed-redux-saga';
import { clearJournal, fail } from '@/platform/journal';
import { EMAIL, secrets, startSession } from '@/testing/session';
import { clearDeviceToken, getDeviceGuidToken, getDeviceToken, saveDeviceTokenInfo } from './secureEntries';

jest.mock('@/platform/keyStore');

beforeEach(clearJournal);

const run = <T>(step: () => Generator<unknown, T>) =>
  new Promise<T>((resolve) =>
    startSession({}, function* () {
      resolve((yield* call(step)) as T);
    }),
  );

test('a trusted device is known again, however the customer writes their e-mail address', async () => {
  await run(() => saveDeviceTokenInfo(EMAIL, 'device-1', 'check-1'));
  expect(await run(() => getDeviceToken('ANNA+1@example.com'))).toBe('device-1');
  await run(() => clearDeviceToken(EMAIL));
  expect(await run(() => getDeviceToken(EMAIL))).toBeNull();
  expect(await run(() => getDeviceGuidToken(EMAIL))).toBe('check-1');
});

test('entries that can only be stored in part, or not be read any more, are deleted', async () => {
  const setItem = jest.spyOn(secrets, 'set');
  setItem.mockImplementationOnce(Map.prototype.set).mockImplementationOnce(() => {
    throw new Error('full');
  });
  await run(() => saveDeviceTokenInfo(EMAIL, 'device-1', 'check-1'));
  expect(secrets.size).toBe(0);

  secrets.set('826_anna1example.comDEVICE_TOKEN', 'device-1');
  fail('secureStore', 'getItem', new Error('key lost'));
  expect(await run(() => getDeviceToken(EMAIL))).toBeNull();
  expect(secrets.size).toBe(0);
});
