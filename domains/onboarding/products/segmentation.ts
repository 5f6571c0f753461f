import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';

/** Where the screens are that present the product line and have its agreement signed. */
export const SEGMENTATION = {
  feature: TrackingFeature.PRODUCT_SEGMENTATION,
  domain: TrackingDomain.NEW_CUSTOMER,
  sub_feature: TrackingSubFeature.SEGMENTATION_ONBOARDING,
} as const;
