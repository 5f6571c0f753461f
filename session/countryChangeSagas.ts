import { call, select, take } from 'typed-redux-saga';
import { ddWarn } from '@/app/services/logging';
import { secureStore } from '@/platform/secureStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import type { CountryCode } from '@/shared/domain/country';
import { setAppCountry } from '@/state/app/actions';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { authTokenSelector } from '@/state/auth/selectors';
import { getSecureEmail, storageKeyIn } from './secureEntries';

const ENTRIES_OF_ONE_CUSTOMER = [
  StorageKey.DEVICE_TOKEN,
  StorageKey.DEVICE_GUID,
  StorageKey.PASSCODE,
  StorageKey.FIRST_NAME,
];

/**
 * The keys of a customer's entries begin with the app's country. When that changes under a signed-in customer, the
 * entries go with it: without its device token the session could not be renewed.
 */
export function* watchCountryChangeSagas() {
  yield* take(setAppCountry);
  let held = yield* select(appSafeCountrySelector);
  while (true) {
    const country = yield* select(appSafeCountrySelector);
    if (country === held) {
      yield* take(setAppCountry);
    } else {
      yield* moveEntries(held, country);
      held = country;
    }
  }
}

function* moveEntries(from: CountryCode, to: CountryCode) {
  const isSignedIn = yield* select(authTokenSelector);
  const email = isSignedIn && (yield* getSecureEmail());
  if (!email) return;
  for (const name of ENTRIES_OF_ONE_CUSTOMER) {
    try {
      yield* call(moveEntry, storageKeyIn(from, email, name), storageKeyIn(to, email, name));
    } catch (error) {
      ddWarn(`SecureStore: moveEntries - Failed to move ${name}`, { error });
    }
  }
}

async function moveEntry(from: string, to: string) {
  const value = await secureStore.getItem(from);
  if (value === null) return;
  await secureStore.setItem(to, value);
  await secureStore.removeItem(from);
}
