import type { OpenedNotification } from '@/platform/pushNotifications';

export interface NotificationState {
  /** The notification that started the app, until the session has followed it. */
  coldStartNotification: OpenedNotification | null;
}
