import { trackInteractionWithMixpanel } from '@/services/analytics';
import { ddTap } from '@/services/logging';
import {
  type InteractionEvent,
  TrackingAction,
  TrackingEventType,
  TrackingItem,
} from '@/shared/domain/tracking';

type EventParams = Record<string, unknown>;

/** What every tappable control takes to have its taps reported. */
export interface TrackingProps {
  /** Names the tap in remote monitoring and is the `id` of its events. */
  testID?: string;
  /** False sends no event. An object can rename the events, and add or replace parameters. */
  tracking?: false | Partial<InteractionEvent>;
  /** Adds an event that is named after this context. */
  trackingContext?: string;
  /** An event of the caller's own in place of the standard ones. */
  trackingProperties?: { event_name?: string; [property: string]: unknown };
}

interface Tap {
  /** The parameters of the standard event, beside the id. Without them this event isn't sent. */
  clicked?: EventParams;
  /** The parameters of the event that is named after `trackingContext`; by default those of `clicked`. */
  inContext?: EventParams;
  /** What follows `trackingContext` in the name of its event. */
  contextAction?: `${TrackingItem}_${TrackingAction}`;
  /** Parameters for the event of `trackingProperties`, unless the caller sets the same ones there. */
  own?: EventParams;
  /** What remote monitoring is told. False: it does not hear of this tap. */
  monitored?: EventParams | false;
}

/** Returns a function that reports a tap. The control calls it each time it is pressed. */
export function useTracking({ testID, tracking, trackingContext, trackingProperties }: TrackingProps) {
  const send = (eventName: string | undefined, params: EventParams) =>
    trackInteractionWithMixpanel(tracking, { eventName, params: { id: testID, ...params } });

  return ({
    clicked,
    inContext = clicked,
    contextAction = `${TrackingItem.BUTTON}_${TrackingAction.PRESSED}`,
    own = { ...clicked, event_type: TrackingEventType.BUTTON_TAP },
    monitored,
  }: Tap) => {
    if (testID && monitored !== false) ddTap(testID, monitored);
    if (trackingProperties) {
      const { event_name, ...properties } = trackingProperties;
      send(event_name, { ...own, ...properties });
      return;
    }
    if (clicked) send('button_clicked', clicked);
    if (trackingContext) send(`${trackingContext}_${contextAction}`, { ...inContext });
  };
}
