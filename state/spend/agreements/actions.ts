import { createAction } from '@reduxjs/toolkit';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { createApiAction } from '@/shared/store/apiAction';
import type { AgreementVersion, RequiredAgreement, RequiredSignatures, SignatureData } from './types';

export const fetchHasSignedAnyRca = createApiAction<void, { signed: boolean } | undefined>(
  '@SPEND/FETCH_HAS_SIGNED_ANY_RCA',
);

export const sendCustomerSignatureDetails = createApiAction<{ signatureData: SignatureData }>(
  '@SPEND/SEND_CUSTOMER_SIGNATURE_DETAILS',
);

export const fetchRequiredSignatures = createApiAction<void, RequiredSignatures | undefined>(
  'SIGN_UP/FETCH_REQUIRED_SIGNATURES',
);

/** The success carries the path of the saved file, as those of `fetchRCAAgreement` and `fetchUSLoanAgreement` do. */
export const fetchAgreement = createApiAction<
  Pick<RequiredAgreement, 'agreementType' | 'url'>,
  string | undefined
>('SIGN_UP/FETCH_AGREEMENT');

export const fetchRCAAgreement = createApiAction<
  { purchaseUnlockChannel: PurchaseUnlockChannel; varboNow: boolean; agreementVersion: string },
  string | undefined
>('@SPEND/FETCH_UK_RCA_AGREEMENT');

export const fetchLatestRCAAgreementVersion = createApiAction<void, AgreementVersion | undefined>(
  '@SPEND/FETCH_LATEST_RCA_AGREEMENT_VERSION',
);

export const fetchUSLoanAgreement = createApiAction<
  { purchaseUnlockChannel: PurchaseUnlockChannel; varboNow: boolean },
  string | undefined
>('@SPEND/FETCH_US_LOAN_AGREEMENT');

export const fetchLatestLoanAgreementVersion = createApiAction<void, AgreementVersion | undefined>(
  '@SPEND/FETCH_LATEST_LOAN_AGREEMENT_VERSION',
);

export const setLoanAgreementAccepted = createAction<boolean>('@SPEND/UPDATE_LOAN_AGREEMENT_ACCEPTED');
