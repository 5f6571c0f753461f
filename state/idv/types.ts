export type IdvDocumentStatus = 'valid' | 'invalid' | 'error';

/** What the capture of an identity document ends with. */
export interface DocumentCapture {
  document: { front: { id: string } };
}

export interface IdvApplicant {
  id: string;
  token: string;
  workflowRunId?: string;
}

export interface IdvState {
  applicantId: string;
  /** The token with which the document capture starts. */
  onfidoToken: string;
  workflowRunId?: string;
  /** The outcome of the last check. Missing while a check is running. */
  documentStatus?: IdvDocumentStatus;
}
