import {
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';

export const PASSCODE_PROPERTIES = {
  domain: TrackingDomain.NEW_CUSTOMER,
  feature: TrackingFeature.ONBOARDING,
  sub_feature: TrackingSubFeature.PASSCODE,
};

export const ENTER_PASSCODE_PROPERTIES = {
  ...PASSCODE_PROPERTIES,
  screen_name: TrackingScreenName.ENTER_PASSCODE,
};
