import { useEffect } from 'react';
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

/** Tells analytics about the list. Purchases that wait for approval are reported as soon as they have been fetched. */
export function useListEvents() {
  const challenges = useSelector(pending3DSPurchaseChallengesSelector);
  const trackingProperties = useSelector(common3DSTrackingPropertiesSelector);
  useEffect(() => {
    if (challenges.length === 0) return;
    mixpanelTrack(TrackingContext.PURCHASE_SCREEN_3DS_CHALLENGE, {
      event_type: TrackingEventType.SCREEN_VIEW,
      ...trackingProperties,
      retailer: challenges.map(({ merchantName }) => merchantName).join(', '),
    });
  }, [challenges, trackingProperties]);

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
