import { fail } from './journal';
import * as keyStore from './keyStore';
import { secureStore } from './secureStore';

jest.mock('./keyStore');

test('operations take effect in the order in which they were started, even if one is slow or fails', async () => {
  const write = keyStore.setItemAsync;
  jest.spyOn(keyStore, 'setItemAsync').mockImplementationOnce(async (key, value) => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    await write(key, value);
  });
  fail('secureStore', 'removeItem', new Error('Locked'), 1);
  const results = await Promise.allSettled([
    secureStore.setItem('NAME', 'Ann'),
    secureStore.removeItem('NAME'),
    secureStore.getItem('NAME'),
    secureStore.removeItem('NAME'),
    secureStore.getItem('NAME'),
  ]);
  expect(results.map((result) => (result.status === 'rejected' ? 'failed' : result.value))).toEqual([
    undefined,
    'failed',
    'Ann',
    undefined,
    null,
  ]);
});

test('an error doesn’t name the entry, whose key may hold the customer’s e-mail address', async () => {
  const key = '826_ann1example.comPASSCODE';
  const message = `Could not decrypt the value for key '${key}' under keychain 'key_v1'`;
  jest.spyOn(keyStore, 'getItemAsync').mockRejectedValueOnce(new Error(message));
  const error = await secureStore.getItem(key).catch((reason) => reason);
  expect(error.message).toContain('Could not decrypt the value');
  expect(`${error.message} ${error.stack}`).not.toContain('ann1');
});
