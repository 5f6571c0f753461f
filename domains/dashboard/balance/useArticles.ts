import { useIntl } from 'react-intl';
import { ddError } from '@/app/services/logging';
import { liveChat } from '@/platform/liveChat';
import { CountryCode } from '@/shared/domain/country';
import { offerSupportEmail } from '@/shared/ui/hooks/offerSupportEmail';
import { useCountry } from '@/state/app/useCountry';

/** Gives what opens an article about the balance. In Ireland nothing does, and in the US nothing comes of it. */
export function useArticles() {
  const { formatMessage } = useIntl();
  const { countryCode, select } = useCountry();

  return (articleId: string) =>
    select({
      [CountryCode.GB]: () => {
        liveChat.presentArticle(articleId).catch((error) => {
          ddError('Intercom help centre', { message: 'An article could not be opened', error });
          offerSupportEmail(countryCode, formatMessage);
        });
      },
      [CountryCode.US]: () => {},
    }) ?? undefined;
}
