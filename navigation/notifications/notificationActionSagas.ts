import { call, delay, put, select, takeLatest } from 'typed-redux-saga';
import { ddDebug, ddError, ddInfo, ddWarn } from '@/app/services/logging';
import type { PushNotification } from '@/platform/pushNotifications';
import { untilSignOut } from '@/session/untilSignOut';
import { navigationRef } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { safely } from '@/shared/domain/safely';
import { authActiveRouterSelector, authCustomerSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { notificationOpened, setColdStartNotification } from '@/state/notification/actions';
import { isChoosingPasscode } from '../links/isChoosingPasscode';
import { actionHandlers } from './actionHandlers';
import type { ActionPayload, NotificationActionId } from './notificationAction';
import { readAction } from './readAction';

const SCENE_CHECK_INTERVAL = 50;

export function* watchNotificationActionSagas() {
  yield* takeLatest(notificationOpened, safely(handleNotificationOpened));
}

/** Follows a tapped notification. While the app starts or is locked, the session keeps it until the unlock. */
export function* handleNotificationOpened({ payload: opened }: ReturnType<typeof notificationOpened>) {
  const action = readAction(opened);
  if (!action) return;
  const router = yield* select(authActiveRouterSelector);
  if (!router || router === ActiveRouter.AWAITING_REAUTH) {
    yield* put(setColdStartNotification(opened));
  } else if (yield* select(authCustomerSelector)) {
    yield* untilSignOut(() => follow(action, opened.notification));
  } else {
    ddInfo('handleNotificationOpened: nobody is signed in');
  }
}

function* follow(action: ActionPayload, notification: PushNotification) {
  ddDebug('handleNotificationOpened: handling notification action', { action });
  if (!Object.hasOwn(actionHandlers, action.id)) {
    ddWarn('handleNotificationOpened: received unknown action', { action });
    return;
  }
  const handle = actionHandlers[action.id as NotificationActionId];
  // Somebody who is still signing up has no tabs, and is taken only where the sign-up leads too.
  const router = yield* select(authActiveRouterSelector);
  if (router === ActiveRouter.APP) yield* untilTabsAreMounted();
  try {
    yield* call(handle, { params: action.params, notification });
  } catch (error) {
    ddError('handleNotificationOpened', {
      message: 'Error while handling action',
      error,
      context: { action },
    });
  }
}

/** Each scene is built anew, and an outage can stand before this one. */
function* untilTabsAreMounted() {
  while (!hasTabs() || isChoosingPasscode()) yield* delay(SCENE_CHECK_INTERVAL);
}

const hasTabs = () =>
  navigationRef.isReady() && navigationRef.getRootState()?.routeNames.includes(RouteNames.TAB_STACK);
