import { CountryCode } from '@/shared/domain/country';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useCountry } from '@/state/app/useCountry';

/** Gives what opens the first step of connecting a bank account. Nothing where the country has none. */
export function useOpenBankingStart() {
  const { select } = useCountry();
  const start = select({
    [CountryCode.GB]: destinations.openBanking,
    [CountryCode.US]: destinations.openBankingUS,
  });
  return start && (() => navigate(...start));
}
