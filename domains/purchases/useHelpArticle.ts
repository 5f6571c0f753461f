import { useIntl } from 'react-intl';
import type { EnvironmentConfig } from '@/app/config/environments';
import { ddError } from '@/app/services/logging';
import { liveChat } from '@/platform/liveChat';
import { offerSupportEmail } from '@/shared/ui/hooks/offerSupportEmail';
import { useCountry } from '@/state/app/useCountry';

type ArticleIds = EnvironmentConfig['OVERDUE_DECLINE_INTERCOM_ID'];

/** Gives what opens an article of the help centre. Ireland reads the British ones. */
export function useHelpArticle() {
  const { formatMessage } = useIntl();
  const { alphaCode, countryCode } = useCountry();
  return (ids: ArticleIds) => {
    liveChat.presentArticle(ids[alphaCode] ?? ids.GB).catch((error) => {
      ddError('Intercom help centre', { message: 'An article could not be opened', error });
      offerSupportEmail(countryCode, formatMessage);
    });
  };
}
