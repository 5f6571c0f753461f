import { trackInteractionWithMixpanel } from '@/services/analytics';
import type { CalendarViewType } from '@/shared/domain/payment';
import {
  getButtonTappedProperties,
  type TrackingContext,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { upcomingScreenCommonTrackingParams } from './constants';

/** Tells analytics that the customer turns the calendar, by an arrow or a swipe, or goes to choose a time frame. */
export const trackCalendarTap = (event_name: TrackingContext, variant: CalendarViewType) =>
  trackInteractionWithMixpanel(
    getButtonTappedProperties({
      screen_name: TrackingScreenName.PURCHASE_UPCOMING,
      event_name,
      variant,
      ...upcomingScreenCommonTrackingParams,
    }),
  );
