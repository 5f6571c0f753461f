import { Platform } from 'react-native';
import { liveChat } from '@/platform/liveChat';
import { settings } from '@/shared/config/settings';
import type { HelpCentrePage } from '@/shared/config/settingsTypes';
import { useHelpArticle } from './useHelpArticle';

const { HELP_CENTRE } = settings.app;

const presentCollection = (id: string) => liveChat.presentCollection(Platform.OS === 'android' ? [id] : id);

/** Opens articles and collections of the help centre by their names. */
export function useIntercom() {
  const open = useHelpArticle();
  return {
    openIntercomArticle({ articleName }: { articleName: HelpCentrePage }) {
      open(HELP_CENTRE[articleName]);
    },
    openIntercomCollection({ collectionName }: { collectionName: HelpCentrePage }) {
      open(HELP_CENTRE[collectionName], presentCollection);
    },
  };
}
