import { fork, put } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { documents } from '@/platform/documents';
import { keyValueStore } from '@/platform/keyValueStore';
import { ddWarn } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { latest } from '@/shared/store/operations';
import { clearAppStorage, initialiseAppsFlyer } from '@/state/app/actions';
import { logOutRequest, logOutSuccess, setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { globalLoaderRequest } from '@/state/globalLoader';
import { leaveServices } from './leaveServices';
import { forgetSession } from './secureEntries';

/** The entries of the key-value store that belong to the device. A sign-out deletes all others. */
const STAYS: string[] = [
  StorageKey.BIOMETRICS_SUGGESTED,
  StorageKey.BIOMETRICS_LOGIN_ENABLED,
  StorageKey.BIOMETRICS_SHOW_CARD_ENABLED,
  StorageKey.APPSFLYER_ID,
  StorageKey.ADVERTISING_ID,
  StorageKey.INTERCOM_TOKEN,
  StorageKey.SEEN_TOOL_TIPS,
  StorageKey.LAST_NOTIFICATION,
  StorageKey.ONESIGNAL_SIGNED_CUSTOMER_ID,
];

/** The redux store saves its state under "persist:", and clears that itself. */
const isKept = (key: string) => STAYS.includes(key) || key.startsWith('persist:');

export function* watchAuthSignOutSagas() {
  yield* latest(logOutRequest, logOut);
}

function* logOut() {
  yield* put(setActiveRouter(ActiveRouter.GUEST));
  yield* put(globalLoaderRequest(false));
  yield* forgetCustomer();
  yield* put(logOutSuccess());
}

/**
 * Leaves nothing of the customer for the next one. It doesn't wait until the device and the outside services are done,
 * so that a slow one can't sign out a customer who signs in meanwhile.
 */
export function* forgetCustomer() {
  clearAuthHeaders();
  yield* put(clearAppStorage());
  yield* put(initialiseAppsFlyer(0));
  yield* fork(forgetSession);
  forgetOnDevice();
  leaveServices();
}

async function forgetOnDevice() {
  const deletions = [keyValueStore.removeAllBut(isKept), documents.removeAll()];
  for (const deletion of await Promise.allSettled(deletions)) {
    if (deletion.status === 'rejected') ddWarn('Failed to forget a customer', { error: deletion.reason });
  }
}
