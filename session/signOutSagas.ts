import { call, put } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { keyValueStore } from '@/platform/keyValueStore';
import { secureStore } from '@/platform/secureStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { latest } from '@/shared/store/operations';
import { clearAppStorage, initialiseAppsFlyer } from '@/state/app/actions';
import { logOutRequest, logOutSuccess, setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { clearDebitCardDetails, clearUnmatchedRefunds } from '@/state/customer/actions';
import { LAUNCH_LINK_KEY } from './launchLink';
import { leaveServices } from './leaveServices';

export function* watchAuthSignOutSagas() {
  yield* latest(logOutRequest, logOut);
  yield* latest(logOutSuccess, handleLogOutSuccess);
}

function* logOut() {
  yield* put(setActiveRouter(ActiveRouter.GUEST));
  clearAuthHeaders();
  yield* put(clearDebitCardDetails());
  yield* put(clearUnmatchedRefunds());
  yield* call(forgetCredentials);
  yield* leaveServices();
  yield* put(initialiseAppsFlyer(0));
  yield* put(logOutSuccess());
}

function* handleLogOutSuccess() {
  yield* put(clearAppStorage());
}

/** Device trust and the passcode stay: the customer finds them again at the next sign-in. */
async function forgetCredentials() {
  await Promise.allSettled([
    secureStore.removeItem(StorageKey.USER_EMAIL),
    secureStore.removeItem(StorageKey.USER_PASSWORD),
    secureStore.removeItem(StorageKey.REFRESH_TOKEN),
    secureStore.removeItem(LAUNCH_LINK_KEY),
    keyValueStore.removeItem(StorageKey.ACCESS_TOKEN),
  ]);
}
