import { createReducer } from '@reduxjs/toolkit';
import type { ViewedState } from './types';

const initialState: ViewedState = {};

export const viewedReducer = createReducer(initialState, () => {});
