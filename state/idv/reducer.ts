import { createReducer } from '@reduxjs/toolkit';
import { payloadInto } from '@/state/payloadInto';
import { fetchApplicantId, fetchCheckApplicant } from './actions';
import type { IdvState } from './types';

const initialState: IdvState = { applicantId: '', onfidoToken: '' };

export const idvReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(fetchApplicantId.success, (_, { payload }) => ({
      applicantId: payload.id,
      onfidoToken: payload.token,
      workflowRunId: payload.workflowRunId,
    }))
    .addCase(fetchCheckApplicant.start, (state) => {
      delete state.documentStatus;
    })
    .addCase(fetchCheckApplicant.success, payloadInto('documentStatus'))
    .addCase(fetchCheckApplicant.error, (state) => {
      state.documentStatus = 'error';
    });
});
