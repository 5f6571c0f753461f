import AsyncStorage from '@react-native-async-storage/async-storage';
import { failIfAsked } from './journal';

const SDK = 'keyValueStore';
/** The modules of this folder store their own entries under keys with this prefix. A sign-out keeps them. */
const OF_SDKS = 'varbo.';

/** Stores texts that needn't be kept secret. They are still there when the app starts again. */
export const keyValueStore = {
  async getItem(key: string): Promise<string | null> {
    failIfAsked(SDK, 'getItem');
    return AsyncStorage.getItem(key);
  },
  /** Reads several entries at once, and gives them in the order of the keys. */
  async getItems(keys: string[]): Promise<(string | null)[]> {
    failIfAsked(SDK, 'getItems');
    return (await AsyncStorage.multiGet(keys)).map(([, value]) => value);
  },
  async setItem(key: string, value: string): Promise<void> {
    failIfAsked(SDK, 'setItem');
    await AsyncStorage.setItem(key, value);
  },
  /** Writes all entries together. */
  async setItems(entries: Record<string, string>): Promise<void> {
    failIfAsked(SDK, 'setItems');
    await AsyncStorage.multiSet(Object.entries(entries));
  },
  async removeItem(key: string): Promise<void> {
    failIfAsked(SDK, 'removeItem');
    await AsyncStorage.removeItem(key);
  },
  async removeAllBut(isKept: (key: string) => boolean): Promise<void> {
    failIfAsked(SDK, 'removeAllBut');
    const keys = await AsyncStorage.getAllKeys();
    await AsyncStorage.multiRemove(keys.filter((key) => !key.startsWith(OF_SDKS) && !isKept(key)));
  },
};
