import { liveChat } from '@/platform/liveChat';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/** Gives what opens an article about the balance. In Ireland nothing does, and in the US nothing comes of it. */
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
