import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, setItemAsync as store } from 'expo-secure-store';

export { deleteItemAsync, getItemAsync } from 'expo-secure-store';

/** On iPhones, an entry stored with this never moves to another phone, and can be read while the phone is locked. */
export const ONLY_HERE = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

/** Saves an entry in the device's own key store. */
export const setItemAsync = (key: string, value: string) => store(key, value, ONLY_HERE);
