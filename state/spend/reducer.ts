import { createReducer } from '@reduxjs/toolkit';
import type { SpendState } from './types';

const initialState: SpendState = {};

export const spendReducer = createReducer(initialState, () => {});
