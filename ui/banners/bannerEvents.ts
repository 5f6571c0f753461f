import { mixpanelTrack } from '@/services/analytics';
import { TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';

export const storefront = {
  event_type: TrackingEventType.BUTTON_TAP,
  screen_name: TrackingScreenName.STOREFRONT,
};

/** What a banner's button sends. These texts are those of the reports, whatever the customer reads. */
export const cardCta = (cardTitle: string, cardContent: string, label: string) => ({
  eventName: 'pressed_storefront_card_cta',
  params: { cardTitle, cardContent, cardCta: label },
});

/** Says where a banner's button has led. */
export const trackBanner = (eventName: string) => mixpanelTrack(eventName, storefront);
