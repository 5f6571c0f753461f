import { createAction } from '@reduxjs/toolkit';

export const clearAppStorage = createAction('@APP/CLEAR_STORAGE');
