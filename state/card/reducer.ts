import { createReducer } from '@reduxjs/toolkit';
import type { CardState } from './types';

const initialState: CardState = {};

export const cardReducer = createReducer(initialState, () => {});
