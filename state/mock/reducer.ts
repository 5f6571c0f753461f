import { createReducer } from '@reduxjs/toolkit';
import type { MockState } from './types';

const initialState: MockState = {};

export const mockReducer = createReducer(initialState, () => {});
