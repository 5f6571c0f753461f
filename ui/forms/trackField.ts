import { trackInteractionWithMixpanel } from '@/services/analytics';
import { type TrackingAction, TrackingItem } from '@/shared/domain/tracking';

interface TrackedField {
  /** Begins the event's name. */
  context: string;
  id?: string;
  label: string;
}

export function trackField({ context, ...params }: TrackedField, action: TrackingAction) {
  trackInteractionWithMixpanel(undefined, {
    eventName: `${context}_${TrackingItem.FIELD}_${action}`,
    params,
  });
}
