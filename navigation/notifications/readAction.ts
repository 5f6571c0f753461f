import type { OpenedNotification } from '@/platform/pushNotifications';
import { ddDebug, ddError, ddWarn } from '@/services/logging';
import { type ActionPayload, findActionError } from './notificationAction';
import { parseFlatFormatActionString } from './parseFlatFormatActionString';

const BUTTON_TAPPED = 1;

/** What a tapped notification asks the app to do. Whatever can't be understood ends here, in the log. */
export function readAction({ action: tap, notification }: OpenedNotification): ActionPayload | undefined {
  const { additionalData, notificationId } = notification;
  if (tap.type === BUTTON_TAPPED) {
    ddWarn("handleNotificationOpened: action type was ButtonClicked, can't handle this");
    return undefined;
  }
  if (!additionalData?.action) {
    ddDebug('handleNotificationOpened: action is falsy');
    return undefined;
  }
  const unverifiedAction = unpack(additionalData.action, notificationId);
  if (!unverifiedAction) return undefined;

  ddDebug(
    'handleNotificationOpened: received opened notification with action param in additional data, handling',
  );
  const error = findActionError(unverifiedAction);
  if (!error) return unverifiedAction as ActionPayload;
  const context = { notificationId };
  ddError('handleNotificationOpened', { message: 'UnverifiedAction is invalid', error, context });
  return undefined;
}

/** Senders write an action as a record or as a flat text. */
function unpack(action: unknown, notificationId: string): object | undefined {
  const context = { notificationId };
  if (typeof action === 'object' && action) return action;
  if (typeof action !== 'string') {
    const message = 'Could not correctly interpret unverifiedAction as anything useful';
    ddError('handleNotificationOpened', { message, error: action, context });
    return undefined;
  }
  const parsed = parseFlatFormatActionString(action);
  if (!(parsed instanceof Error)) return parsed;
  ddError('handleNotificationOpened', {
    message: 'Error parsing action as flat-format string',
    error: parsed,
    context,
  });
  return undefined;
}
