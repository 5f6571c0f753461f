import { call, delay, race, retry, spawn, take } from 'typed-redux-saga';
import { watchLinkSagas } from '@/navigation/links/linkSagas';
import { watchNotificationActionSagas } from '@/navigation/notifications/notificationActionSagas';
import { watchFlagsSagas } from '@/sagas/flags/flagsSagas';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { watchBiometricsSagas } from '@/sagas/settings/biometricsSagas';
import { watchAuthSagas } from '@/session/authSagas';
import { setSplashScreenHidden } from '@/state/app/actions';
import { completeAuthDetails } from '@/state/auth/actions';
import { joinLater, type RunningStore } from './joinLater';
import { sideBySide } from './sideBySide';
import { watchAppSagas } from './startup/appSagas';
import { watchInitSagas } from './startup/initSagas';
import { watchInitSDKSagas } from './startup/initSDKSagas';

const SPLASH_FADES = 500;

const startSagas = sideBySide([
  watchLoggerSagas,
  watchAuthSagas,
  watchFlagsSagas,
  watchBiometricsSagas,
  watchLinkSagas,
  watchNotificationActionSagas,
  watchAppSagas,
  watchInitSagas,
  watchInitSDKSagas,
]);

export function* sagas(store: RunningStore) {
  yield* startSagas();
  yield* spawn(joinLater, store, loadOperations);
}

/** Loads the operations after the first screen, so as not to delay it, or earlier if a customer is let in first. */
function* loadOperations() {
  yield* race([call(firstScreen), take(completeAuthDetails.start)]);
  const { operationSagas } = yield* retry(Number.POSITIVE_INFINITY, 1000, () => import('./operationSagas'));
  return operationSagas;
}

function* firstScreen() {
  yield* take(setSplashScreenHidden);
  yield* delay(SPLASH_FADES);
}
