import { createReducer } from '@reduxjs/toolkit';
import type { GlobalLoaderState } from './types';

const initialState: GlobalLoaderState = {};

export const globalLoaderReducer = createReducer(initialState, () => {});
