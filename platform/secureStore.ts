import { failIfAsked } from './journal';
import { deleteItemAsync, getItemAsync, setItemAsync } from './keyStore';

const SDK = 'secureStore';

let last: Promise<unknown> = Promise.resolve();

/** Runs operations one after the other, as callers expect. The device alone might finish them in any order. */
function inOrder<T>(name: string, operation: () => Promise<T>): Promise<T> {
  const mine = last.then(() => {
    failIfAsked(SDK, name);
    return operation();
  });
  last = mine.catch(() => {});
  return mine;
}

/** Secrets of the customer. Keys hold letters, digits, ".", "-" and "_" only. */
export const secureStore = {
  getItem: (key: string): Promise<string | null> => inOrder('getItem', () => getItemAsync(key)),
  setItem: (key: string, value: string) => inOrder('setItem', () => setItemAsync(key, value)),
  removeItem: (key: string) => inOrder('removeItem', () => deleteItemAsync(key)),
};
