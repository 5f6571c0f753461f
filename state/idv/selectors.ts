import type { RootState } from '@/state/rootState';

export const idvApplicantIdSelector = (state: RootState) => state.idv.applicantId;
export const idvOnfidoTokenSelector = (state: RootState) => state.idv.onfidoToken;
export const idvDocumentStatusSelector = (state: RootState) => state.idv.documentStatus;
export const idvWorkflowRunIdSelector = (state: RootState) => state.idv.workflowRunId;
