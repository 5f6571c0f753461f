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

/** Sends an analytics event of the help screens. `event` is what follows "help_center_home_" in its name. */
export const trackHelp = (event: string, { event_type = TrackingEventType.BUTTON_TAP, ...more }: HelpEvent) =>
  mixpanelTrack(`${screenProps.screen_name}_${event}`, { ...screenProps, event_type, ...more });
