import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

/** The properties that every analytics event about snoozing has. */
export const commonTrackingParams = {
  domain: TrackingDomain.SPEND,
  feature: TrackingFeature.PAYMENT,
  sub_feature: TrackingSubFeature.SNOOZE,
};
