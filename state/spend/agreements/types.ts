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

/** What the customer signs an agreement with. */
export interface SignatureData {
  agreementType: AgreementType;
  /** Such as "1.2.3". */
  agreementVersion: string;
  /** The typed name. */
  signature: string;
  purchaseUnlockId: string | null;
}

export interface RequiredAgreement {
  agreementType: string;
  /** A path below the back end's address. */
  url: string;
  /** The type that the signature is sent with. */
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
