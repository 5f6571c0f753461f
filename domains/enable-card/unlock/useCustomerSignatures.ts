import { useSelector } from 'react-redux';
import { AgreementType } from '@/shared/domain/purchase';
import {
  selectLoanAgreementAccepted,
  selectLoanAgreementLatestVersion,
} from '@/state/spend/agreements/selectors';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import { selectAutoBillingToggleEnabled } from '@/state/spend/unlock/selectors';
import { autoBillingSignature } from '../agreements/autoBillingSignature';
import { useAutoBillingSetting } from './useAutoBillingSetting';

/** What the customer signs with an unlock. Only in the US has each purchase in instalments agreements of its own. */
export function useCustomerSignatures() {
  const { isUSLoan: required, isSetForAll, setting, isMissing, isAwaited, ask } = useAutoBillingSetting();
  const isSetForPurchase = useSelector(selectAutoBillingToggleEnabled);
  const isLoanAccepted = useSelector(selectLoanAgreementAccepted);
  const loanVersion = useSelector(selectLoanAgreementLatestVersion);

  const isAutoBillingOn = isSetForAll ? setting?.value === 'true' : isSetForPurchase;
  const signatures: AgreementSignature[] = [];
  if (required && isAutoBillingOn) signatures.push(autoBillingSignature(isSetForAll));
  if (required && isLoanAccepted && loanVersion) {
    signatures.push({ agreementType: AgreementType.US_LOAN_AGREEMENT, version: loanVersion });
  }
  return {
    /** Undefined while the customer's setting for auto billing is needed, but unknown. `ask` fetches it. */
    signatures: isMissing ? undefined : signatures,
    isAwaited,
    ask,
    USLoanAgreement: { required, acceptedIfRequired: !required || isLoanAccepted },
  };
}
