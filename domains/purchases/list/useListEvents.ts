import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import {
  TrackingContext,
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { pending3DSPurchaseChallengesSelector } from '@/state/spend/approvals/selectors';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';

const screen = { screen_name: TrackingScreenName.PURCHASE_ALL, domain: TrackingDomain.SPEND };

/**
 * Tells analytics about the list. Purchases that wait for approval are reported as soon as they have been fetched, but
 * not while another screen is in front.
 */
export function useListEvents() {
  const isInFront = useIsFocused();
  const challenges = useSelector(pending3DSPurchaseChallengesSelector);
  const trackingProperties = useSelector(common3DSTrackingPropertiesSelector);
  const trackApprovals = useEffectEvent(() => {
    if (!isInFront || challenges.length === 0) return;
    mixpanelTrack(TrackingContext.PURCHASE_SCREEN_3DS_CHALLENGE, {
      event_type: TrackingEventType.SCREEN_VIEW,
      ...trackingProperties,
      retailer: challenges.map(({ merchantName }) => merchantName).join(', '),
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again for each answer of the back end.
  useEffect(() => trackApprovals(), [challenges, trackingProperties]);

  return {
    trackScroll: (page: number) =>
      mixpanelTrack(`${TrackingScreenName.PURCHASE_ALL}_scroll_started`, {
        ...screen,
        page,
        event_type: TrackingEventType.SCROLL,
      }),
    trackSnooze: () =>
      mixpanelTrack(`${TrackingScreenName.PURCHASE_ALL}_${TrackingContext.SNOOZE_ME}`, {
        ...screen,
        event_type: TrackingEventType.BUTTON_TAP,
        feature: TrackingFeature.PAYMENT,
        sub_feature: TrackingSubFeature.SNOOZE,
      }),
  };
}
