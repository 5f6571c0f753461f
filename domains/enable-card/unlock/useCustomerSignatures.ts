import { useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { AgreementType, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { appSafeCountrySelector } from '@/state/app/selectors';
import {
  selectLoanAgreementAccepted,
  selectLoanAgreementLatestVersion,
} from '@/state/spend/agreements/selectors';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import {
  retailerPurchaseUnlockMethodSelector,
  selectAutoBillingToggleEnabled,
} from '@/state/spend/unlock/selectors';
import { useAutoBillingSetting } from './useAutoBillingSetting';

/** What the customer signs with an unlock. Only in the US has each purchase in instalments agreements of its own. */
export function useCustomerSignatures() {
  const country = useSelector(appSafeCountrySelector);
  const method = useSelector(retailerPurchaseUnlockMethodSelector);
  const { isSetForAll, setting, isMissing, isAwaited, ask } = useAutoBillingSetting();
  const isSetForPurchase = useSelector(selectAutoBillingToggleEnabled);
  const isLoanAccepted = useSelector(selectLoanAgreementAccepted);
  const loanVersion = useSelector(selectLoanAgreementLatestVersion);

  const required = country === CountryCode.US && method === PurchaseUnlockMethod.BNPL;
  const isAutoBillingOn = isSetForAll ? setting?.value === 'true' : isSetForPurchase;
  const signatures: AgreementSignature[] = [];
  if (required && isAutoBillingOn) {
    signatures.push({ agreementType: AgreementType.US_CPA, version: isSetForAll ? '2.0.0' : '1.0.0' });
  }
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
