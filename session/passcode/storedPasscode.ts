import { StorageKey } from '@/shared/device/sessionStorageKey';
import { generateStorageKey } from '../secureEntries';
import { readSecret } from '../storedSecrets';

/** The passcode that this customer has chosen on this device. */
export function* getPasscode(email: string | null | undefined) {
  const key = yield* generateStorageKey(email, StorageKey.PASSCODE);
  return key && (yield* readSecret(key, 'SecureStore: passcodeKey - Failed to get passcode key'));
}
