import { Platform } from 'react-native';
import { liveChat } from '@/platform/liveChat';
import { settings } from '@/shared/config/settings';
import type { HelpCentrePage } from '@/shared/config/settingsTypes';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { useHelpFailure } from './useHelpFailure';

/** Opens articles and collections of the help centre by their names. Ireland reads the British ones. */
export function useIntercom() {
  const { countryCode } = useCountry();
  const fail = useHelpFailure();
  const centre = countryCode === CountryCode.US ? 'US' : 'GB';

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
