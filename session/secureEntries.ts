import { select } from 'typed-redux-saga';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import type { CountryCode } from '@/shared/domain/country';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { clearSecrets, readSecret, writeSecrets } from './storedSecrets';

/** The secure store's key of what is kept for one customer. */
export function* generateStorageKey(email: string | null | undefined, keyName: StorageKey) {
  const country = yield* select(appSafeCountrySelector);
  return email ? storageKeyIn(country, email, keyName) : null;
}

export function storageKeyIn(country: CountryCode, email: string, keyName: StorageKey) {
  return `${country}_${email.replace(/[^0-9a-zA-Z.\-_]/g, '').toLowerCase()}${keyName}`;
}

/** Whose session it is: null on a device where nobody is signed in. */
export function* getSecureEmail() {
  return yield* readSecret(StorageKey.USER_EMAIL, 'SecureStore: getSecureEmail - Failed to get user email');
}

export function* saveSecureEmail(email: string) {
  yield* writeSecrets(
    { [StorageKey.USER_EMAIL]: email },
    {
      notCleared: 'SecureStore: saveSecureEmail - Failed to clear user email',
      notSet: 'SecureStore: saveSecureEmail - Failed to set user email',
    },
  );
}

/** Deletes the password that an early version of the app may have left. */
export function* clearCredentials() {
  const warning = 'SecureStore: clearCredentials - Failed to clear credentials';
  yield* clearSecrets([StorageKey.USER_PASSWORD], warning);
}
