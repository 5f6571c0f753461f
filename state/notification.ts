import { createAction, createReducer } from '@reduxjs/toolkit';
import type { OpenedNotification } from '@/platform/pushNotifications';
import { payloadInto } from '@/state/payloadInto';
import type { RootState } from '@/state/rootState';

export interface NotificationState {
  /** A notification that was tapped while the app was closed or locked. It is followed once the customer is let in. */
  coldStartNotification: OpenedNotification | null;
}

export const notificationOpened = createAction<OpenedNotification>('@NOTIFICATION_ACTIONS/OPENED');
export const setColdStartNotification = createAction<OpenedNotification | null>(
  '@NOTIFICATION_ACTIONS/SET_COLD_START_NOTIFICATION',
);

const initialState: NotificationState = { coldStartNotification: null };

export const notificationReducer = createReducer(initialState, (builder) => {
  builder.addCase(setColdStartNotification, payloadInto('coldStartNotification'));
});

export const coldStartNotificationSelector = (state: RootState) => state.notification.coldStartNotification;
