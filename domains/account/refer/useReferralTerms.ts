import { liveChat } from '@/platform/liveChat';
import { CountryCode } from '@/shared/domain/country';
import { useEnv } from '@/state/app/environment';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/** Gives a function that opens the terms for inviting friends, or nothing if the settings name none for the country. */
export function useReferralTerms() {
  const { select } = useCountry();
  const { REFERRAL_TERMS_AND_CONDITIONS: ids } = useEnv();
  const fail = useHelpFailure();
  const id = select({ [CountryCode.GB]: ids.GB, [CountryCode.US]: ids.US });
  return id ? () => liveChat.presentArticle(id).catch(fail) : undefined;
}
