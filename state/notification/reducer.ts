import { createReducer } from '@reduxjs/toolkit';
import type { NotificationState } from './types';

const initialState: NotificationState = {};

export const notificationReducer = createReducer(initialState, () => {});
