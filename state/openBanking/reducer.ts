import { createReducer } from '@reduxjs/toolkit';
import type { OpenBankingState } from './types';

const initialState: OpenBankingState = {};

export const openBankingReducer = createReducer(initialState, () => {});
