import { useEffect } from 'react';
import { enableTracking } from '@/services/attribution';
import { useCountry } from '@/state/app/useCountry';

/** Asks whether the app may track the customer, in each country that they look at the screen in. */
export function useTrackingPermission() {
  const { countryCode } = useCountry();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the country asks anew.
  useEffect(() => {
    enableTracking();
  }, [countryCode]);
}
