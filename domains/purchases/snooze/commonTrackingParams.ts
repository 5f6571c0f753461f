import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

export const commonTrackingParams = {
  domain: TrackingDomain.SPEND,
  feature: TrackingFeature.PAYMENT,
  sub_feature: TrackingSubFeature.SNOOZE,
};
