import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { PurchaseType } from '@/shared/domain/purchase';
import {
  OptionCategory,
  SingleOptionsType,
  TrackingContext,
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { type PlainRoute, useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { updateMultipleUserSettings } from '@/state/settings/actions';
import { isRCAMissingSelector } from '@/state/spend/agreements/selectors';

export const CONFIRMATION_PLACE = {
  screen_name: TrackingScreenName.DIGITAL_WALLET_DEFAULT_CONFIRMATION,
  feature: TrackingFeature.PURCHASE,
  domain: TrackingDomain.SPEND,
  sub_feature: TrackingSubFeature.WALLET_TOGGLE_SETTING,
};

/** Saves the new default once the customer confirms it. For paying later they may have to sign an agreement first. */
export function useDefaultChange() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { changeToPurchaseType, settingNames, navigatedFrom, variant } =
    useRouteParams<'UnlockedConfirmationScreen'>();
  const changeToBNPL = changeToPurchaseType === PurchaseType.BNPL;
  const isAgreementNeeded = useSelector(isRCAMissingSelector);

  const save = () =>
    dispatch(updateMultipleUserSettings.start({ settingNames, value: changeToPurchaseType }));

  const sign = () =>
    navigation.navigate(RouteNames.RCA_AGREEMENT_TERMS, {
      ...CONFIRMATION_PLACE,
      variant,
      runWhenDone: (isSigned) => {
        if (isSigned) save();
        // Back to the screen that the customer came from: it is still open beneath, with its params.
        navigate(navigatedFrom as PlainRoute);
      },
    });

  /** Closes this screen. A second tap while it slides out is ignored, or it would close the screen beneath too. */
  const leave = () => {
    if (navigation.isFocused()) navigation.goBack();
  };

  const confirm = () => {
    if (!navigation.isFocused()) return;
    if (changeToBNPL && isAgreementNeeded) {
      sign();
      return;
    }
    mixpanelTrack(TrackingContext.EXPRESS_DEFAULT_PURCHASE_SETTING, {
      event_type: TrackingEventType.OPTION_SELECT,
      option_category: OptionCategory.SINGLE,
      option_ui_type: SingleOptionsType.SWITCH_TOGGLE,
      // Analytics gets the choice that is being replaced, not the new one.
      values_selected: changeToBNPL ? 'Pay in 1' : 'Pay in 4',
      screen: 'purchase_settings',
    });
    save();
    leave();
  };

  return {
    changeToBNPL,
    variant,
    /** True while an earlier change is being saved. The next one has to wait, or it could be overwritten. */
    isSaving: useLoading(updateMultipleUserSettings.loadingKey),
    confirm,
    cancel: leave,
  };
}
