import { CalendarViewType } from '@/shared/domain/payment';
import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';
import {
  setAllViewDate,
  setDailyViewDate,
  setMonthlyViewDate,
  setWeeklyViewDate,
} from '@/state/spend/calendar/actions';

export const CALENDAR_DAY_FORMAT = 'do MMMM';
export const CALENDAR_DAY_FORMAT_US = 'MMMM do';
export const CALENDAR_WEEK_SHORT_FORMAT = 'do';
export const CALENDAR_WEEK_FULL_FORMAT = 'do MMM';
export const CALENDAR_WEEK_FULL_FORMAT_US = 'MMM do';
export const CALENDAR_MONTH_FORMAT = 'MMMM';

/** How far a swipe has to go, in points. */
export const CALENDAR_SWIPE_THRESHOLD = 40;

/** The action that selects a day in each view. Every view remembers its own day. */
export const mapCalendarViewToAction = {
  [CalendarViewType.ALL]: setAllViewDate,
  [CalendarViewType.DAILY]: setDailyViewDate,
  [CalendarViewType.WEEKLY]: setWeeklyViewDate,
  [CalendarViewType.MONTHLY]: setMonthlyViewDate,
};

/** The properties that every analytics event of the calendars has. */
export const upcomingScreenCommonTrackingParams = {
  domain: TrackingDomain.SPEND,
  feature: TrackingFeature.PAYMENT,
  sub_feature: TrackingSubFeature.UPCOMING_CALENDAR,
};
