import { attribution } from '@/platform/attribution';
import type { Currency } from '@/shared/domain/country';
import { mixpanelTrack } from './analytics';

type OnFailure = (failure: { message: string; error: unknown }) => void;

/** Reports an event, such as an unlock, to attribution and, if that succeeds, to analytics as well. */
export function logConversion(event: string, onFailure: OnFailure, currency?: Currency) {
  const worth = currency && { af_currency: currency };
  attribution.logEvent(
    event,
    { af_message: event, ...worth },
    () => mixpanelTrack(event, worth),
    (error) => onFailure({ message: 'Failed during logEvent', error }),
  );
}
