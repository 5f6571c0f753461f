import { mixpanelTrack } from '@/services/analytics';
import { TrackingEventType } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { TRACKING_SCREEN_PROPS } from '@/shared/navigation/trackingScreenProps';

const screenProps = TRACKING_SCREEN_PROPS[RouteNames.HELP];

interface HelpEvent {
  event_type?: TrackingEventType;
  button_text: string | undefined;
  legacy_event_name?: string;
}

/** Sends an event of the help screens, by what comes after the name of the help home. */
export const trackHelp = (event: string, { event_type = TrackingEventType.BUTTON_TAP, ...more }: HelpEvent) =>
  mixpanelTrack(`${screenProps.screen_name}_${event}`, { ...screenProps, event_type, ...more });
