import { useIntl } from 'react-intl';
import { Platform } from 'react-native';
import { settings } from '@/app/config/settings';
import type { HelpCentrePage } from '@/app/config/settingsTypes';
import { ddError } from '@/app/services/logging';
import { liveChat } from '@/platform/liveChat';
import { CountryCode } from '@/shared/domain/country';
import { offerSupportEmail } from '@/shared/ui/hooks/offerSupportEmail';
import { useCountry } from '@/state/app/useCountry';

/**
 * Opens articles and collections of the help centre by their names. Ireland reads the British ones. Where that fails,
 * the customer is offered an e-mail to support.
 */
export function useIntercom() {
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  const centre = countryCode === CountryCode.US ? 'US' : 'GB';

  const fail = (error: unknown) => {
    ddError('Intercom help centre', { message: 'Intercom errored while opening the help centre', error });
    offerSupportEmail(countryCode, formatMessage);
  };

  return {
    openIntercomArticle({ articleName }: { articleName: HelpCentrePage }) {
      liveChat.presentArticle(settings.app.HELP_CENTRE[articleName][centre]).catch(fail);
    },
    openIntercomCollection({ collectionName }: { collectionName: HelpCentrePage }) {
      const id = settings.app.HELP_CENTRE[collectionName][centre];
      liveChat.presentCollection(Platform.OS === 'android' ? [id] : id).catch(fail);
    },
  };
}
