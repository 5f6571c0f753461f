import { createReducer } from '@reduxjs/toolkit';
import type { InitState } from './types';

const initialState: InitState = {};

export const initReducer = createReducer(initialState, () => {});
