import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import { CountryCode } from '@/shared/domain/country';
import { AgreementType, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { settingSelector } from '@/state/settings/settingSelector';
import {
  selectLoanAgreementAccepted,
  selectLoanAgreementLatestVersion,
} from '@/state/spend/agreements/selectors';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import {
  retailerPurchaseUnlockMethodSelector,
  selectAutoBillingToggleEnabled,
} from '@/state/spend/unlock/selectors';

const autoBillingSettingSelector = settingSelector(UserSettingType.AUTO_BILLING_ENABLED);

/** What the customer signs with an unlock. Only in the US has each purchase in instalments agreements of its own. */
export function useCustomerSignatures() {
  const country = useSelector(appSafeCountrySelector);
  const method = useSelector(retailerPurchaseUnlockMethodSelector);
  const isSetForAll = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const setting = useSelector(autoBillingSettingSelector);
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
  return { signatures, USLoanAgreement: { required, acceptedIfRequired: !required || isLoanAccepted } };
}
