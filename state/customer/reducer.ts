import { createReducer } from '@reduxjs/toolkit';
import type { CustomerState } from './types';

const initialState: CustomerState = {};

export const customerReducer = createReducer(initialState, () => {});
