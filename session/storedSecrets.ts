import { all, call } from 'typed-redux-saga';
import { ddWarn } from '@/app/services/logging';
import { secureStore } from '@/platform/secureStore';

/** An entry that can't be read is deleted and counts as missing. */
export function* readSecret(key: string, warning: string) {
  try {
    return yield* call(secureStore.getItem, key);
  } catch (error) {
    yield secureStore.removeItem(key).catch(() => {});
    ddWarn(warning, { error });
    return null;
  }
}

/** Stores all entries or none, and tells whether they are stored. A missing value leaves its entry as it is. */
export function* writeSecrets(
  entries: Record<string, string | undefined>,
  warnings: { notCleared: string; notSet: string },
) {
  try {
    for (const [key, value] of Object.entries(entries)) {
      if (value !== undefined) yield* call(secureStore.setItem, key, value);
    }
    return true;
  } catch (error) {
    yield* clearSecrets(Object.keys(entries), warnings.notCleared);
    ddWarn(warnings.notSet, { error });
    return false;
  }
}

/** Whoever deletes goes on in any case. */
export function* clearSecrets(keys: string[], warning: string) {
  try {
    yield* all(keys.map((key) => call(secureStore.removeItem, key)));
  } catch (error) {
    ddWarn(warning, { error });
  }
}
