import { createReducer } from '@reduxjs/toolkit';
import type { AppSliceState } from './types';

const initialState: AppSliceState = {};

export const appReducer = createReducer(initialState, () => {});
