import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import type { UserSettingType } from '@/shared/domain/account';
import { PurchaseType } from '@/shared/domain/purchase';
import { TrackingContext } from '@/shared/domain/tracking';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import {
  fetchAllUserSettings,
  updateMultipleUserSettings,
  updateUserSetting,
} from '@/state/settings/actions';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { useRCA } from '@/state/spend/agreements/useRCA';

const { BNPL, VARBO_NOW } = PurchaseType;

/** The default way to pay, read from the first of these settings. A change is saved to all of them. */
export function usePurchaseDefault(
  settingNames: [UserSettingType, ...UserSettingType[]],
  navigatedFrom: RouteName,
) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const setting = useUserSetting(settingNames[0]);
  const isKnown = setting !== undefined;
  const isSaving = useLoading(updateMultipleUserSettings.loadingKey);
  const isFetching = useLoading(fetchAllUserSettings.loadingKey, updateUserSetting.loadingKey);
  const wallet = useSelector(settingsCardPushActiveWalletSelector);
  // Finds out whether the customer has to sign before they can change to paying later.
  useRCA();

  const change = () => {
    const changeToPurchaseType = setting?.value === VARBO_NOW ? BNPL : VARBO_NOW;
    navigate(RouteNames.UNLOCKED_CONFIRMATION, {
      changeToPurchaseType,
      settingNames,
      navigatedFrom,
      variant: {
        wallet,
        payin_1_payin4:
          changeToPurchaseType === BNPL
            ? TrackingContext.DIGITAL_WALLET_DEFAULT_PAY_IN_4
            : TrackingContext.DIGITAL_WALLET_DEFAULT_PAY_IN_1,
      },
    });
  };

  return {
    isBNPL: setting?.value === BNPL,
    isKnown,
    /** If a change fails, the saved value can be unknown until it is fetched again. That counts as loading too. */
    isLoading: isFetching || (isSaving && !isKnown),
    isSaving,
    change,
    retry: () => dispatch(fetchAllUserSettings.start()),
  };
}

export type PurchaseDefault = ReturnType<typeof usePurchaseDefault>;
