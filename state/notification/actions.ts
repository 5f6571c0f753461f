import { createAction } from '@reduxjs/toolkit';
import type { OpenedNotification } from '@/platform/pushNotifications';

export const notificationOpened = createAction<OpenedNotification>('@NOTIFICATION_ACTIONS/OPENED');
export const setColdStartNotification = createAction<OpenedNotification | null>(
  '@NOTIFICATION_ACTIONS/SET_COLD_START_NOTIFICATION',
);
