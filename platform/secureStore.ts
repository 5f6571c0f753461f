import { failIfAsked } from './journal';
import { deleteItemAsync, getItemAsync, setItemAsync } from './keyStore';

const SDK = 'secureStore';

let last: Promise<unknown> = Promise.resolve();

/** Runs operations one after the other, as callers expect. The device alone might finish them in any order. */
function inOrder<T>(name: string, key: string, operation: () => Promise<T>): Promise<T> {
  const mine = last.then(async () => {
    try {
      failIfAsked(SDK, name);
      return await operation();
    } catch (error) {
      // Errors get into the log. Android's name the key, which may hold the customer's e-mail address.
      throw new Error((error as Error).message.replaceAll(key, '…'));
    }
  });
  last = mine.catch(() => {});
  return mine;
}

/** Secrets of the customer. Keys hold letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  getItem: (key: string): Promise<string | null> => inOrder('getItem', key, () => getItemAsync(key)),
  setItem: (key: string, value: string) => inOrder('setItem', key, () => setItemAsync(key, value)),
  /** Leaves the value as it is. What an earlier version of the app has written gets the protection of today's entries. */
  rewriteItem: (key: string) =>
    inOrder('rewriteItem', key, async () => {
      const value = await getItemAsync(key);
      if (value !== null) await setItemAsync(key, value);
    }),
  removeItem: (key: string) => inOrder('removeItem', key, () => deleteItemAsync(key)),
};
