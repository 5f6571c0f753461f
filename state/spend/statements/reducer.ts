import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import type { SpendState } from '../types';
import { fetchAnnualStatements } from './actions';
import type { StatementsState } from './types';

export const statementsState: StatementsState = {};

export function addStatementsCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder.addCase(fetchAnnualStatements.success, (state, { payload }) => {
    state.annualStatements = [...payload].sort((a, b) => b.startDate.localeCompare(a.startDate));
  });
}
