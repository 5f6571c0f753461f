import { OptionCategory, SingleOptionsType, TrackingEventType } from '@/shared/domain/tracking';
import { type TrackingProps, useTracking } from '../controls/useTracking';
import type { SelectableBoxType } from './SelectableBoxType';

export interface BoxTrackingProps extends TrackingProps {
  trackingProperties?: TrackingProps['trackingProperties'] & { type?: SelectableBoxType };
}

/** A box reports when the finger goes down, and again when it has been pressed. */
export function useBoxTracking({ trackingProperties, ...control }: BoxTrackingProps) {
  const { type, ...ownEvent } = trackingProperties ?? {};
  const trackTap = useTracking({ ...control, trackingProperties: trackingProperties && ownEvent });
  const events = { inContext: {}, own: type ? optionsOf[type] : {} };
  return {
    trackPressIn: () => trackTap(events),
    trackPress: () => trackTap({ ...events, clicked: { buttonType: 'selectable-box' } }),
  };
}

const optionsOf: Record<SelectableBoxType, Record<string, string>> = {
  single_radio: {
    event_type: TrackingEventType.OPTION_SELECT,
    option_category: OptionCategory.SINGLE,
    option_ui_type: SingleOptionsType.RADIO_BUTTON,
  },
};
