import { attribution } from '@/platform/attribution';
import type { Currency } from '@/shared/domain/country';
import { mixpanelTrack } from './analytics';

type OnFailure = (failure: { message: string; error: unknown }) => void;

/** Tells attribution what its work has led to. Analytics learns of it once attribution has taken it in. */
export function logConversion(event: string, onFailure: OnFailure, currency?: Currency) {
  const worth = currency && { af_currency: currency };
  attribution.logEvent(
    event,
    { af_message: event, ...worth },
    () => mixpanelTrack(event, worth),
    (error) => onFailure({ message: 'Failed during logEvent', error }),
  );
}
