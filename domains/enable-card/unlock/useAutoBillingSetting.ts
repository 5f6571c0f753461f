import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import { CountryCode } from '@/shared/domain/country';
import { PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { useLoading } from '@/shared/store/useRequestState';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchAllUserSettings } from '@/state/settings/actions';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { retailerPurchaseUnlockMethodSelector } from '@/state/spend/unlock/selectors';

/** Whether payments are collected, as the customer has said it for all new purchases. */
export function useAutoBillingSetting() {
  const dispatch = useDispatch();
  const isInUS = useSelector(appSafeCountrySelector) === CountryCode.US;
  const isInInstalments = useSelector(retailerPurchaseUnlockMethodSelector) === PurchaseUnlockMethod.BNPL;
  const isSetForAll = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE) === true;
  const setting = useUserSetting(UserSettingType.AUTO_BILLING_ENABLED);
  const isAsking = useLoading(fetchAllUserSettings.loadingKey);
  const isMissing = isInUS && isInInstalments && isSetForAll && setting === undefined;
  return {
    isSetForAll,
    setting,
    /** The purchase can't go on without it: nobody's payments are collected on a guess. */
    isMissing,
    isAwaited: isMissing && isAsking,
    ask: () => dispatch(fetchAllUserSettings.start()),
  };
}
