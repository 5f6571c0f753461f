import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

/** Every event about snoozing has them. */
export const commonTrackingParams = {
  domain: TrackingDomain.SPEND,
  feature: TrackingFeature.PAYMENT,
  sub_feature: TrackingSubFeature.SNOOZE,
};
