import { call, put, select } from 'typed-redux-saga';
import type { PushNotification } from '@/platform/pushNotifications';
import { ddDebug, ddError, ddInfo, ddWarn } from '@/services/logging';
import { latest, type PayloadOf } from '@/shared/store/operations';
import { authCustomerSelector } from '@/state/auth/selectors';
import { notificationOpened, setColdStartNotification } from '@/state/notification';
import { whenOpen } from '../whenOpen';
import { actionHandlers } from './actionHandlers';
import type { ActionPayload, NotificationActionId } from './notificationAction';
import { readAction } from './readAction';

export function* watchNotificationActionSagas() {
  yield* latest(notificationOpened, handleNotificationOpened);
}

export function* handleNotificationOpened(opened: PayloadOf<typeof notificationOpened>) {
  const action = readAction(opened);
  if (!action) return;
  yield* whenOpen({
    keep: () => put(setColdStartNotification(opened)),
    open: () => follow(action, opened.notification),
  });
}

function* follow(action: ActionPayload, notification: PushNotification) {
  if (!(yield* select(authCustomerSelector))) {
    ddInfo('handleNotificationOpened: nobody is signed in');
    return;
  }
  ddDebug('handleNotificationOpened: handling notification action', { actionId: action.id });
  if (!Object.hasOwn(actionHandlers, action.id)) {
    ddWarn('handleNotificationOpened: received unknown action', { actionId: action.id });
    return;
  }
  const handle = actionHandlers[action.id as NotificationActionId];
  try {
    yield* call(handle, { params: action.params, notification });
  } catch (error) {
    const message = 'Error while handling action';
    ddError('handleNotificationOpened', { message, error, context: { actionId: action.id } });
  }
}
