import { useEffect } from 'react';
import { enableTracking } from '@/services/attribution';
import { useCountry } from '@/state/app/useCountry';

/** On an iPhone, asks customers who haven't answered yet whether the app may track them. */
export function useTrackingPermission() {
  const { countryCode } = useCountry();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of the country has to ask again.
  useEffect(() => {
    enableTracking();
  }, [countryCode]);
}
