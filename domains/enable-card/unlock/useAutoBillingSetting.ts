import { useIntl } from 'react-intl';
import { useSelector, useStore } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { UserSettingType } from '@/shared/domain/account';
import { CountryCode } from '@/shared/domain/country';
import { PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { useLoading } from '@/shared/store/useRequestState';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { fetchAllUserSettings } from '@/state/settings/actions';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { retailerPurchaseUnlockMethodSelector } from '@/state/spend/unlock/selectors';

/** Whether payments are collected automatically, as the customer has set it for all new purchases. */
export function useAutoBillingSetting() {
  const { formatMessage } = useIntl();
  const store = useStore<RootState>();
  const isInUS = useSelector(appSafeCountrySelector) === CountryCode.US;
  const isInInstalments = useSelector(retailerPurchaseUnlockMethodSelector) === PurchaseUnlockMethod.BNPL;
  const isSetForAll = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE) === true;
  const setting = useUserSetting(UserSettingType.AUTO_BILLING_ENABLED);
  const isAsking = useLoading(fetchAllUserSettings.loadingKey);
  const isUSLoan = isInUS && isInInstalments;
  const isMissing = isUSLoan && isSetForAll && setting === undefined;

  /** Fetches the missing setting for a customer who wants to go on, and tells them if that fails. */
  const ask = async () => {
    store.dispatch(fetchAllUserSettings.start());
    const isKnown = await outcomeOf(store, fetchAllUserSettings);
    if (!isKnown) toast.error(formatMessage(commonMessages.genericErrorMessage));
  };
  return {
    isUSLoan,
    isSetForAll,
    setting,
    /** The setting is needed but unknown. The purchase waits for it: nobody's payments are collected on a guess. */
    isMissing,
    isAwaited: isMissing && isAsking,
    ask,
  };
}
