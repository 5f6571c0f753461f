import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingDomain, TrackingFeature, TrackingScreenName } from '@/shared/domain/tracking';

const PAYMENT = { domain: TrackingDomain.SPEND, feature: TrackingFeature.PAYMENT };

/** The properties that every analytics event of a purchase's page has. */
export const paymentDetailsCommonTrackingProps = {
  ...PAYMENT,
  screen_name: TrackingScreenName.TRANSACTION_DETAILS,
};

/** The properties that every analytics event about paying several purchases has. */
export const upcomingPurchasesPayNowCommonTrackingProps = {
  ...PAYMENT,
  screen_name: TrackingScreenName.PURCHASE_UPCOMING,
};

/** The properties of an event about paying one purchase, or several. */
export const trackingPropsOf = (transaction: Transaction | undefined) =>
  transaction
    ? { ...paymentDetailsCommonTrackingProps, retailer: transaction.displayName }
    : upcomingPurchasesPayNowCommonTrackingProps;
