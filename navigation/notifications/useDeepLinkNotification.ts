import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { keyValueStore } from '@/platform/keyValueStore';
import { ddWarn } from '@/services/logging';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { setColdStartNotification } from '@/state/notification';
import { notificationFromColdStart } from './pushSetup';

/** Hands the notification that started the app to the session, which opens it once the customer is in. */
export function useDeepLinkNotification() {
  const dispatch = useDispatch();

  useEffect(() => {
    const opened = notificationFromColdStart;
    if (!opened) return;
    isNew(opened.notification.notificationId).then((isFirst) => {
      if (isFirst) dispatch(setColdStartNotification(opened));
    });
  }, [dispatch]);
}

/**
 * False for a notification that the app has followed before: if the system has ended the app since, it reports the old
 * notification again at the next start.
 */
async function isNew(notificationId: string) {
  try {
    if ((await keyValueStore.getItem(StorageKey.LAST_NOTIFICATION)) === notificationId) return false;
    await keyValueStore.setItem(StorageKey.LAST_NOTIFICATION, notificationId);
  } catch (error) {
    ddWarn('OneSignal: Failed to remember the last notification', { error });
  }
  return true;
}
