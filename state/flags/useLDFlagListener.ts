import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { flagClient } from '@/services/flags/flagClient';
import type { FlagKey } from '@/services/flags/flagKeys';
import { COUNTRY_NUMERIC_TO_ALPHA_2_CODE, type CountryAlpha2 } from '@/shared/domain/country';
import { appSafeCountrySelector } from '@/state/app/selectors';

/** Calls `onChange` when a flag changes while the app runs. New arguments count only once the country changes. */
export function useLDFlagListener(flags: FlagKey[], onChange: (flag: string) => void) {
  const environment = COUNTRY_NUMERIC_TO_ALPHA_2_CODE[useSelector(appSafeCountrySelector)];

  const listenIn = useEffectEvent((country: CountryAlpha2) => {
    for (const flag of flags) flagClient.registerFeatureFlagListener(flag, onChange, country);
    return () => {
      for (const flag of flags) flagClient.unregisterFeatureFlagListener(flag, onChange, country);
    };
  });

  useEffect(() => listenIn(environment), [environment]);
}
