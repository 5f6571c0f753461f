import { createReducer } from '@reduxjs/toolkit';
import { clearAppStorage } from '@/state/app/actions';
import { payloadInto } from '@/state/payloadInto';
import { setColdStartNotification } from './actions';
import type { NotificationState } from './types';

const initialState: NotificationState = { coldStartNotification: null };

export const notificationReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(setColdStartNotification, payloadInto('coldStartNotification'))
    .addCase(clearAppStorage, () => initialState);
});
