import { createReducer } from '@reduxjs/toolkit';
import type { SettingsState } from './types';

const initialState: SettingsState = {};

export const settingsReducer = createReducer(initialState, () => {});
