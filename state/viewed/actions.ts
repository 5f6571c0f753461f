import { createAction } from '@reduxjs/toolkit';
import type { VIEWED_ITEM } from './types';

export const setViewed = createAction<VIEWED_ITEM>('@VIEWED/SET_VIEWED');
export const resetViewed = createAction<VIEWED_ITEM>('@VIEWED/RESET_VIEWED');
