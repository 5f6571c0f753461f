import { liveChat } from '@/platform/liveChat';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/**
 * Makes the tap handler that opens an article about the balance. It does nothing in the US, and is missing in
 * Ireland.
 */
export function useArticles() {
  const { select } = useCountry();
  const fail = useHelpFailure();

  return (articleId: string) =>
    select({
      [CountryCode.GB]: () => {
        liveChat.presentArticle(articleId).catch(fail);
      },
      [CountryCode.US]: () => {},
    }) ?? undefined;
}
