import { mixpanelTrack } from '@/services/analytics';
import { TrackingDomain, TrackingFeature, TrackingScreenName } from '@/shared/domain/tracking';
import { type PaymentOrder, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';

/** Tells analytics about a step of a payment. */
export const trackPayment = (
  { subject }: PaymentOrder,
  event: string,
  properties?: Record<string, unknown>,
) => mixpanelTrack(`pay_now_${subject === SEVERAL_PURCHASES ? 'multi' : 'single'}_${event}`, properties);

/** Like `trackPayment`, but the event is named after the screen on which the customer pays. */
export function trackOnScreen(
  { subject }: PaymentOrder,
  event: string,
  properties?: Record<string, unknown>,
) {
  const { PURCHASE_UPCOMING, TRANSACTION_DETAILS } = TrackingScreenName;
  const screen_name = subject === SEVERAL_PURCHASES ? PURCHASE_UPCOMING : TRANSACTION_DETAILS;
  mixpanelTrack(`${screen_name}_${event}`, {
    ...properties,
    domain: TrackingDomain.SPEND,
    feature: TrackingFeature.PAYMENT,
    screen_name,
  });
}
