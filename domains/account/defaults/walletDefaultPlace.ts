import {
  OptionCategory,
  SingleOptionsType,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';

/** Tells analytics that an event comes from the setting for purchases with the phone's wallet. */
export const WALLET_DEFAULT_PLACE = {
  screen_name: TrackingScreenName.DIGITAL_WALLET_DEFAULT_SETTINGS,
  feature: TrackingFeature.PURCHASE,
  sub_feature: TrackingSubFeature.WALLET_TOGGLE_SETTING,
  domain: TrackingDomain.SPEND,
  option_category: OptionCategory.SINGLE,
  option_ui_type: SingleOptionsType.SWITCH_TOGGLE,
};
