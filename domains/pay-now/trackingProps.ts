import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingDomain, TrackingFeature, TrackingScreenName } from '@/shared/domain/tracking';

const PAYMENT = { domain: TrackingDomain.SPEND, feature: TrackingFeature.PAYMENT };

/** Every event of a purchase's page has them. */
export const paymentDetailsCommonTrackingProps = {
  ...PAYMENT,
  screen_name: TrackingScreenName.TRANSACTION_DETAILS,
};

/** Every event of paying several purchases has them. */
export const upcomingPurchasesPayNowCommonTrackingProps = {
  ...PAYMENT,
  screen_name: TrackingScreenName.PURCHASE_UPCOMING,
};

/** The properties of an event about paying one purchase, or several. */
export const trackingPropsOf = (transaction: Transaction | undefined) =>
  transaction
    ? { ...paymentDetailsCommonTrackingProps, retailer: transaction.displayName }
    : upcomingPurchasesPayNowCommonTrackingProps;
