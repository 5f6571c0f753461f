import { liveChat } from '@/platform/liveChat';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingItem, TrackingScreenName } from '@/shared/domain/tracking';
import { trackHelp } from '@/ui/help/trackHelp';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

const SEARCH_EVENT = [TrackingScreenName.HELP, TrackingItem.PAGE, TrackingItem.SEARCH].join('_');

/** Gives a function that opens an article found for the phrase. */
export function useOpenMatch(searchPhrase: string) {
  const fail = useHelpFailure();
  return (id: string) => {
    mixpanelTrack(SEARCH_EVENT, { searchPhrase });
    trackHelp('search_result', { button_text: id });
    liveChat.presentArticle(id).catch(fail);
  };
}
