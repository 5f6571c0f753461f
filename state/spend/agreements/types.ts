import type { AgreementType } from '@/shared/domain/purchase';

export interface AgreementSignature {
  agreementType: AgreementType;
  version: string;
}

export interface AgreementVersion {
  majorVersion: number;
  minorVersion: number;
  patchVersion: number;
}

/** The customer's signature under an agreement. */
export interface SignatureData {
  agreementType: AgreementType;
  /** Such as "1.2.3". */
  agreementVersion: string;
  /** The name that the customer has typed. */
  signature: string;
  purchaseUnlockId: string | null;
}

export interface RequiredAgreement {
  agreementType: string;
  /** A path below the back end's address. */
  url: string;
  /** The `agreementType` of the signature that is sent. */
  agreementSignatureType: AgreementType;
  agreementVersion: string;
}

export interface RequiredSignatures {
  agreements: RequiredAgreement[];
  customerFullName?: string;
}

export interface AgreementsState {
  latestRCAAgreement: AgreementVersion | null;
  /** The path of the downloaded file. */
  rcaAgreement: string | null;
  latestLoanAgreement: AgreementVersion | null;
  /** The path of the downloaded file. */
  usLoanAgreement: string | null;
  loanAgreementAccepted: boolean;
  customerHasSignedAnyRCA: boolean;
}
