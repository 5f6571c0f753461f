import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import { pushNotifications } from '@/platform/pushNotifications';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { ddDebug, ddError } from '@/services/logging';
import { useEnv } from '@/state/app/environment';
import { notificationOpened } from '@/state/notification';

const START_EVENT = 'app_init_onesignal';
const PROMPT_TRIGGERS = ['prompt_ios', 'prompt_android'];

/** Connects the running app to the push service. */
export function useOneSignalInitialization() {
  const dispatch = useDispatch();
  const { ONESIGNAL_APP_ID } = useEnv();
  const [loaded, setLoaded] = useState(false);

  const start = useEffectEvent(() => {
    mixpanelTimeEvent(START_EVENT);
    ddDebug('OneSignal: initializing');
    pushNotifications.setAppId(ONESIGNAL_APP_ID);
    pushNotifications.setNotificationWillShowInForegroundHandler((event) => {
      const { notification } = event;
      ddDebug('OneSignal: notification will show in foreground', {
        notificationId: notification.notificationId,
      });
      event.complete(notification);
    });
    pushNotifications.setNotificationOpenedHandler((opened) => {
      ddDebug('OneSignal: notification opened', { notificationId: opened.notification.notificationId });
      dispatch(notificationOpened(opened));
    });
    promptUnsubscribed();
    setLoaded(true);
    mixpanelTrack(START_EVENT);
  });

  // No clean-up when the root is unmounted: on Android the next root may have set its own handlers by then.
  useEffect(() => start(), []);

  return { loaded };
}

/** The push service asks customers who get no notifications whether they want them. */
async function promptUnsubscribed() {
  ddDebug('OneSignal: fetching device state');
  try {
    const { isSubscribed } = await pushNotifications.getDeviceState();
    ddDebug('OneSignal: device state received');
    for (const trigger of PROMPT_TRIGGERS) {
      if (isSubscribed === false) pushNotifications.addTrigger(trigger, 'true');
      else pushNotifications.removeTriggerForKey(trigger);
    }
  } catch (error) {
    ddError('OneSignal', { message: 'Failed while fetching device state', error });
  }
}
