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
  /** What the document capture starts with. */
  onfidoToken: string;
  workflowRunId?: string;
  /** Of the last check. Missing while one is running. */
  documentStatus?: IdvDocumentStatus;
}
