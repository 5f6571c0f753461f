import { createReducer } from '@reduxjs/toolkit';
import type { AuthState } from './types';

const initialState: AuthState = {};

export const authReducer = createReducer(initialState, () => {});
