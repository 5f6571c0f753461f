import { mixpanelTrack } from '@/services/analytics';
import {
  getOptionSelectProperties,
  OptionCategory,
  SingleOptionsType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { upcomingScreenCommonTrackingParams } from './constants';

/** Tells analytics which day or time frame the customer has chosen. */
export function trackCalendarOption(event_name: string, values_selected: string, more: object = {}) {
  const { eventName, params } = getOptionSelectProperties({
    screen_name: TrackingScreenName.PURCHASE_UPCOMING,
    event_name,
    option_category: OptionCategory.SINGLE,
    option_ui_type: SingleOptionsType.RADIO_BUTTON,
    values_selected,
    ...more,
    ...upcomingScreenCommonTrackingParams,
  });
  mixpanelTrack(eventName, params);
}
