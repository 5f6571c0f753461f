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
  /** False sends no event; a record renames the events and lays its params over theirs. */
  tracking?: false | Partial<InteractionEvent>;
  /** Adds a second event, named after this context. */
  trackingContext?: string;
  /** One event of the caller's own in place of the standard ones. */
  trackingProperties?: { event_name?: string; [property: string]: unknown };
}

interface Tap {
  /** What the standard event says beside the id. Without it that event is left out. */
  clicked?: EventParams;
  /** What the event of `trackingContext` says; the same unless given. */
  inContext?: EventParams;
  /** What that event's name says after the context. */
  contextAction?: `${TrackingItem}_${TrackingAction}`;
  /** What the event of `trackingProperties` says before the caller's own properties. */
  own?: EventParams;
  /** What remote monitoring is told. False: it does not hear of this tap. */
  monitored?: EventParams | false;
}

/** Gives the function that a control calls with each tap it accepts, before the owner's handler. */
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
