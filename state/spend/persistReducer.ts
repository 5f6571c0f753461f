import { createReducer } from '@reduxjs/toolkit';
import type { SpendPersistState } from './types';

const initialState: SpendPersistState = {};

export const spendPersistReducer = createReducer(initialState, () => {});
