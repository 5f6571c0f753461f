import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

/** Properties for analytics events about snoozing. */
export const commonTrackingParams = {
  domain: TrackingDomain.SPEND,
  feature: TrackingFeature.PAYMENT,
  sub_feature: TrackingSubFeature.SNOOZE,
};
