import { CountryCode } from '@/shared/domain/country';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useCountry } from '@/state/app/useCountry';

/** Gives a function that starts to connect a bank account, or null where the country doesn't offer that. */
export function useOpenBankingStart() {
  const { select } = useCountry();
  const start = select({
    [CountryCode.GB]: destinations.openBanking,
    [CountryCode.US]: destinations.openBankingUS,
  });
  return start && (() => navigate(...start));
}
