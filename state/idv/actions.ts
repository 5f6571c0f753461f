import { createApiAction } from '@/shared/store/apiAction';
import type { DocumentCapture, IdvApplicant, IdvDocumentStatus } from './types';

export const fetchApplicantId = createApiAction<void, IdvApplicant>('@IDV/FETCH_APPLICANT_ID');
export const fetchCheckApplicant = createApiAction<DocumentCapture, Exclude<IdvDocumentStatus, 'error'>>(
  '@IDV/FETCH_CHECK_APPLICANT',
);
