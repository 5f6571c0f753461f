import { uuid } from 'expo';
import { nativeApplicationVersion, nativeBuildVersion } from 'expo-application';
import { modelName } from 'expo-device';
import { getCalendars, getLocales } from 'expo-localization';
import { deleteItemAsync, getItem, setItem } from 'expo-secure-store';
import { getAdvertisingIdAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import { ONLY_HERE } from './keyStore';

const ID_KEY = 'DEVICE_ID';

function readUniqueId(): string {
  const fresh = uuid.v4();
  try {
    const known = getItem(ID_KEY);
    if (!known) setItem(ID_KEY, fresh, ONLY_HERE);
    return known ?? fresh;
  } catch {
    // An entry that came with another device's backup can't be read here.
    deleteItemAsync(ID_KEY).catch(() => {});
    return fresh;
  }
}

export const deviceInfo = {
  /** Stays the same for the life of the installation. */
  uniqueId: readUniqueId(),
  appVersion: nativeApplicationVersion ?? '',
  buildNumber: nativeBuildVersion ?? '',
  model: modelName ?? 'unknown',
  /** The region that the customer has chosen for the device, such as "GB". Can change while the app runs. */
  getRegion(): string | null {
    const region = getLocales()[0]?.regionCode ?? null;
    // Android only tells the language's region. In Europe, "US" may just mean American English, so it doesn't count.
    const isInEurope = getCalendars()[0]?.timeZone?.startsWith('Europe/');
    return Platform.OS === 'android' && region === 'US' && isInEurope ? null : region;
  },
  /** Null if the customer doesn't want to be tracked. */
  getAdvertisingId: (): Promise<string | null> => getAdvertisingIdAsync(),
};
