import { createReducer } from '@reduxjs/toolkit';
import type { SignUpState } from './types';

const initialState: SignUpState = {};

export const signUpReducer = createReducer(initialState, () => {});
