import { AgreementType } from '@/shared/domain/purchase';

/** What US customers sign for auto billing: the terms for all loans to come, or those for one loan. */
export const autoBillingSignature = (isForAll = false) =>
  ({ agreementType: AgreementType.US_CPA, version: isForAll ? '2.0.0' : '1.0.0' }) as const;
