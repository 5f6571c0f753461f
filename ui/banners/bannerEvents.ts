import { mixpanelTrack } from '@/services/analytics';
import { TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';

export const storefront = {
  event_type: TrackingEventType.BUTTON_TAP,
  screen_name: TrackingScreenName.STOREFRONT,
};

/** The event of a banner's button. Analytics relies on these texts, which can differ from those on the screen. */
export const cardCta = (cardTitle: string, cardContent: string, label: string) => ({
  eventName: 'pressed_storefront_card_cta',
  params: { cardTitle, cardContent, cardCta: label },
});

/** Reports that the button of a banner was pressed. */
export const trackBanner = (eventName: string) => mixpanelTrack(eventName, storefront);
