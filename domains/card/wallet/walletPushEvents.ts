import type { WalletService } from '@/platform/deviceWalletTypes';
import { mixpanelTrack, trackInteractionWithMixpanel } from '@/services/analytics';
import {
  getButtonTappedProperties,
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
} from '@/shared/domain/tracking';

export interface WalletPushTracking {
  /** Where the push begins. If given, analytics also hears of the tap, and gets two events for each step, not one. */
  tracking?: {
    /** Names the second event of the step `started`. */
    eventName?: string;
    params: { screen_name: string; sub_feature?: string; button_text?: string };
  };
  /** Names the second event of the step `started` if `tracking` has no `eventName`. */
  trackingContext?: string;
}

const PURCHASE = { feature: TrackingFeature.PURCHASE, domain: TrackingDomain.SPEND };

export function trackWalletTap(wallet: WalletService, { tracking }: WalletPushTracking) {
  if (!tracking) return;
  trackInteractionWithMixpanel(
    getButtonTappedProperties({
      event_name: TrackingContext.ADD_TO_WALLET,
      button_text: wallet,
      variant: wallet,
      ...tracking.params,
      ...PURCHASE,
    }),
  );
}

/** Tells analytics of each step of a push into the wallet. */
export function trackWalletPush(
  step: 'started' | 'successful' | 'failed',
  wallet: WalletService,
  { tracking, trackingContext }: WalletPushTracking,
) {
  mixpanelTrack(`pushprov_flow_${step}`, { activeWalletService: wallet });
  if (!tracking) return;
  const where = { variant: wallet, ...PURCHASE, ...tracking.params };
  if (step === 'started') {
    const name = tracking.eventName ?? trackingContext ?? TrackingContext.PUSH_PROVISIONING_FLOW_STARTED;
    mixpanelTrack(name, { button_text: wallet, ...where });
  } else {
    mixpanelTrack(`push_provisioning_flow_${step}`, where);
  }
}
