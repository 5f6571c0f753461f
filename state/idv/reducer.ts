import { createReducer } from '@reduxjs/toolkit';
import type { IdvState } from './types';

const initialState: IdvState = {};

export const idvReducer = createReducer(initialState, () => {});
