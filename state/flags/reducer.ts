import { createReducer } from '@reduxjs/toolkit';
import type { FlagsState } from './types';

const initialState: FlagsState = {};

export const flagsReducer = createReducer(initialState, () => {});
