import { all, call, select, spawn, take } from 'typed-redux-saga';
import { watchLinkSagas } from '@/navigation/links/linkSagas';
import { watchNotificationActionSagas } from '@/navigation/notifications/notificationActionSagas';
import { watchFlagsSagas } from '@/sagas/flags/flagsSagas';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { watchAuthSagas } from '@/session/authSagas';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { runLaterSagas } from './sagaMiddleware';
import { watchAppSagas } from './startup/appSagas';
import { watchInitSagas } from './startup/initSagas';
import { watchInitSDKSagas } from './startup/initSDKSagas';

/** The first screen needs none of these: they are loaded once the session knows which screen that is. */
function* startOperationSagas() {
  while (!(yield* select(authActiveRouterSelector))) yield* take('*');
  const { operationSagas } = yield* call(() => import('./operationSagas'));
  runLaterSagas(operationSagas);
}

const watchers = [
  watchLoggerSagas,
  watchAuthSagas,
  watchSettingsSagas,
  watchFlagsSagas,
  watchLinkSagas,
  watchNotificationActionSagas,
  watchAppSagas,
  watchInitSagas,
  watchInitSDKSagas,
  startOperationSagas,
];

/** The watchers stand side by side: none ends with another. */
export function* sagas() {
  yield* all(watchers.map((watcher) => spawn(watcher)));
}
