import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

/** What analytics calls the part of the app that presents the product line and has its agreement signed. */
export const SEGMENTATION = {
  feature: TrackingFeature.PRODUCT_SEGMENTATION,
  domain: TrackingDomain.NEW_CUSTOMER,
  sub_feature: TrackingSubFeature.SEGMENTATION_ONBOARDING,
} as const;
