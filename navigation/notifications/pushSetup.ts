import { type OpenedNotification, pushNotifications } from '@/platform/pushNotifications';
import { ddDebug } from '@/services/logging';

const MOST_DETAILED = 6;
const NONE = 0;

/** The notification that started the app. */
export let notificationFromColdStart: OpenedNotification | undefined;

pushNotifications.setLogLevel(MOST_DETAILED, NONE);
pushNotifications.setRequiresUserPrivacyConsent(false);
pushNotifications.setNotificationOpenedHandler((opened) => {
  ddDebug('OneSignal: notification opened (module root)', {
    notificationId: opened.notification.notificationId,
  });
  notificationFromColdStart = opened;
});
