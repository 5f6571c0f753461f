import { StorageKey } from '@/shared/device/sessionStorageKey';
import { generateStorageKey } from './secureEntries';
import { clearSecrets, readSecret, writeSecrets } from './storedSecrets';

/** From now on this device is trusted with the customer's account. */
export function* saveDeviceTokenInfo(email: string, deviceToken: string, deviceGuid?: string) {
  const tokenKey = yield* generateStorageKey(email, StorageKey.DEVICE_TOKEN);
  const guidKey = yield* generateStorageKey(email, StorageKey.DEVICE_GUID);
  if (!tokenKey || !guidKey) return;
  yield* writeSecrets(
    { [tokenKey]: deviceToken, [guidKey]: deviceGuid },
    {
      notCleared: 'SecureStore: saveDeviceTokenInfo - Failed to clear device token info',
      notSet: 'SecureStore: saveDeviceTokenInfo - Failed to set device token info',
    },
  );
}

export function* getDeviceToken(email: string | null | undefined) {
  const key = yield* generateStorageKey(email, StorageKey.DEVICE_TOKEN);
  return key && (yield* readSecret(key, 'SecureStore: getDeviceToken - Failed to decrypt device token'));
}

/** The id of the check in which the device came to be trusted. */
export function* getDeviceGuidToken(email: string | null | undefined) {
  const key = yield* generateStorageKey(email, StorageKey.DEVICE_GUID);
  return (
    key && (yield* readSecret(key, 'SecureStore: getDeviceGuidToken - Failed to decrypt device guid key'))
  );
}

export function* clearDeviceToken(email: string) {
  const key = yield* generateStorageKey(email, StorageKey.DEVICE_TOKEN);
  if (key) yield* clearSecrets([key], 'SecureStore: clearDeviceToken - Failed to clear device token');
}
