import { createReducer } from '@reduxjs/toolkit';
import type { RetailerState } from './types';

const initialState: RetailerState = {};

export const retailerReducer = createReducer(initialState, () => {});
