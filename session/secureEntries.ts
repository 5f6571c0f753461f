import { Platform } from 'react-native';
import { all, call, retry, select } from 'typed-redux-saga';
import { inFront } from '@/platform/inFront';
import { secureStore } from '@/platform/secureStore';
import { ddWarn } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import type { CountryCode } from '@/shared/domain/country';
import { accountCountrySelector } from '@/state/app/selectors';
import type { renewTokenRequest, setRefreshToken } from '@/state/auth/actions';

/**
 * The entries that this file manages in the device's secure store. Those of the session are deleted at the sign-out.
 * Those of the customer stay for their next sign-in, under a key of their own for each country and customer.
 */
const OWNER = {
  /** Whose session it is. */
  [StorageKey.USER_EMAIL]: 'session',
  /** Never written: an early version of the app may have left one. */
  [StorageKey.USER_PASSWORD]: 'session',
  [StorageKey.REFRESH_TOKEN]: 'session',
  /** The link that opened the app, kept until the customer is signed in. It may hold a one-time token. */
  [StorageKey.LAUNCH_LINK]: 'session',
  /** The proof that this device is trusted with the account, and the id of the check in which it was given. */
  [StorageKey.DEVICE_TOKEN]: 'customer',
  [StorageKey.DEVICE_GUID]: 'customer',
  [StorageKey.PASSCODE]: 'customer',
  /** How many passcodes were tried since the app was last unlocked. */
  [StorageKey.PASSCODE_MISSES]: 'customer',
  [StorageKey.FIRST_NAME]: 'customer',
  /** Payments whose outcome the customer hasn't learned yet. They may have taken money. */
  [StorageKey.UNSETTLED_PAYMENTS]: 'customer',
} as const;

type Entry = keyof typeof OWNER;
type Email = string | null | undefined;

const entriesOf = (owner: 'session' | 'customer') =>
  (Object.keys(OWNER) as Entry[]).filter((name) => OWNER[name] === owner);

/** The key of an entry that belongs to one customer. */
export function* generateStorageKey(email: Email, name: StorageKey) {
  const country = yield* select(accountCountrySelector);
  return email ? storageKeyIn(country, email, name) : null;
}

function storageKeyIn(country: CountryCode, email: string, name: StorageKey) {
  return `${country}_${email.replace(/[^0-9a-zA-Z.\-_]/g, '').toLowerCase()}${name}`;
}

function* keyOf(name: Entry, email: Email) {
  return OWNER[name] === 'session' ? name : yield* generateStorageKey(email, name);
}

const READS = 3;
const PAUSE_BETWEEN_READS = 100;

/**
 * A locked iPhone doesn't give what an earlier version of the app has stored. If a notification starts the app then, the
 * next try waits until the customer opens it.
 */
async function read(key: string) {
  try {
    return await secureStore.getItem(key);
  } catch (error) {
    await inFront();
    throw error;
  }
}

/** Fails when the entry can't be read, so that it doesn't pass for missing. */
export function* readOrFail(name: Entry, warning: string, email?: Email) {
  const key = yield* keyOf(name, email);
  if (!key) return null;
  try {
    return yield* retry(READS, PAUSE_BETWEEN_READS, read, key);
  } catch (error) {
    ddWarn(warning, { error });
    throw error;
  }
}

/** An entry that can't be read is deleted and counts as missing. */
function* readEntry(name: Entry, warning: string, email?: Email) {
  try {
    return yield* readOrFail(name, warning, email);
  } catch {
    yield* forgetEntries([name], warning, email);
    return null;
  }
}

/** Tells whether the entries are stored: if one can't be, all are deleted. An undefined value changes nothing. */
export function* writeEntries(
  entries: { [Name in Entry]?: string },
  warnings: { notSet: string; notCleared: string },
  email?: Email,
) {
  const names = Object.keys(entries) as Entry[];
  try {
    for (const name of names) {
      const key = yield* keyOf(name, email);
      const value = entries[name];
      if (key && value !== undefined) yield* call(secureStore.setItem, key, value);
    }
    return true;
  } catch (error) {
    yield* forgetEntries(names, warnings.notCleared, email);
    ddWarn(warnings.notSet, { error });
    return false;
  }
}

/** Never fails: if an entry can't be deleted, the error is only logged. */
export function* forgetEntries(names: Entry[], warning: string, email?: Email) {
  const keys = yield* all(names.map((name) => keyOf(name, email)));
  yield* all(keys.map((key) => call(remove, key, warning)));
}

async function remove(key: string | null, warning: string) {
  try {
    if (key) await secureStore.removeItem(key);
  } catch (error) {
    ddWarn(warning, { error });
  }
}

/** For the developer screens, where the country is chosen by hand. */
export async function forgetEntryIn(country: CountryCode, email: string, name: Entry) {
  const key = email && storageKeyIn(country, email, name);
  await remove(key, `SecureStore: forgetEntryIn - Failed to clear ${name}`);
}

export function* forgetSession() {
  yield* forgetEntries(entriesOf('session'), 'SecureStore: forgetSession - Failed to clear the session');
}

/** Writes anew what a session is restored with, so that an iPhone gives it from now on even while it is locked. */
export function* rewriteSession(email: string) {
  if (Platform.OS !== 'ios') return;
  for (const name of [StorageKey.USER_EMAIL, StorageKey.REFRESH_TOKEN, StorageKey.DEVICE_TOKEN] as const) {
    try {
      const key = yield* keyOf(name, email);
      if (key) yield* call(secureStore.rewriteItem, key);
    } catch (error) {
      ddWarn(`SecureStore: rewriteSession - Failed to rewrite ${name}`, { error });
    }
  }
}

/** Moves a customer's entries to another country. Without the device token, the session couldn't be renewed there. */
export function* moveEntries(email: string, from: CountryCode, to: CountryCode) {
  for (const name of entriesOf('customer')) {
    try {
      yield* call(move, storageKeyIn(from, email, name), storageKeyIn(to, email, name));
    } catch (error) {
      ddWarn(`SecureStore: moveEntries - Failed to move ${name}`, { error });
    }
  }
}

async function move(from: string, to: string) {
  const value = await secureStore.getItem(from);
  if (value === null) return;
  await secureStore.setItem(to, value);
  await secureStore.removeItem(from);
}

/** The e-mail address of the customer who is signed in, or in the middle of a sign-in or sign-up. Otherwise null. */
export const getSecureEmail = () =>
  readEntry(StorageKey.USER_EMAIL, 'SecureStore: getSecureEmail - Failed to get user email');

export const saveSecureEmail = (email: string) =>
  writeEntries(
    { [StorageKey.USER_EMAIL]: email },
    {
      notSet: 'SecureStore: saveSecureEmail - Failed to set user email',
      notCleared: 'SecureStore: saveSecureEmail - Failed to clear user email',
    },
  );

export const clearCredentials = () =>
  forgetEntries([StorageKey.USER_PASSWORD], 'SecureStore: clearCredentials - Failed to clear credentials');

export const getRefreshToken = () =>
  readEntry(StorageKey.REFRESH_TOKEN, 'SecureStore: getRefreshToken - Failed to get refresh token');

type NewSession = ReturnType<typeof setRefreshToken> | ReturnType<typeof renewTokenRequest.success>;

/** A renewal doesn't always bring a new refresh token. Then the stored one stays. */
export const saveSecureRefreshToken = ({ payload }: NewSession) =>
  writeEntries(
    { [StorageKey.REFRESH_TOKEN]: payload.refreshToken },
    {
      notSet: 'SecureStore: saveSecureRefreshToke - Failed to set secure refresh token',
      notCleared: 'SecureStore: saveSecureRefreshToke - Failed to clear secure refresh token',
    },
  );

export const getDeviceToken = (email: Email) =>
  readEntry(StorageKey.DEVICE_TOKEN, 'SecureStore: getDeviceToken - Failed to decrypt device token', email);

/** The id of the check in which the device came to be trusted. */
export const getDeviceGuidToken = (email: Email) =>
  readEntry(
    StorageKey.DEVICE_GUID,
    'SecureStore: getDeviceGuidToken - Failed to decrypt device guid key',
    email,
  );

/** Stores the proof that this device is trusted with the customer's account. */
export const saveDeviceTokenInfo = (email: string, deviceToken: string, deviceGuid?: string) =>
  writeEntries(
    { [StorageKey.DEVICE_TOKEN]: deviceToken, [StorageKey.DEVICE_GUID]: deviceGuid },
    {
      notSet: 'SecureStore: saveDeviceTokenInfo - Failed to set device token info',
      notCleared: 'SecureStore: saveDeviceTokenInfo - Failed to clear device token info',
    },
    email,
  );

export const clearDeviceToken = (email: string) =>
  forgetEntries(
    [StorageKey.DEVICE_TOKEN],
    'SecureStore: clearDeviceToken - Failed to clear device token',
    email,
  );

/** Fails if the passcode can't be read. Null would mean that the customer has none. */
export const getPasscode = (email: Email) =>
  readOrFail(StorageKey.PASSCODE, 'SecureStore: passcodeKey - Failed to get passcode key', email);

/** If the passcode can't be read, the customer counts as having one, so that the app stays locked. */
export function* hasPasscode(email: string) {
  try {
    return Boolean(yield* getPasscode(email));
  } catch {
    return true;
  }
}

export async function keepLaunchLink(link: string) {
  try {
    await secureStore.setItem(StorageKey.LAUNCH_LINK, link);
  } catch (error) {
    ddWarn('SecureStore: Failed to keep a link', { error });
  }
}

export const forgetLaunchLink = () =>
  forgetEntries([StorageKey.LAUNCH_LINK], 'SecureStore: forgetLaunchLink - Failed to clear launch link');

/** The link that the customer opened the app with. It is given only once. */
export function* takeLaunchLink() {
  const warning = 'SecureStore: takeLaunchLink - Failed to get launch link';
  const link = yield* readEntry(StorageKey.LAUNCH_LINK, warning);
  if (link) yield* forgetLaunchLink();
  return link;
}
