import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { useOpenChat } from '../hooks/useOpenChat';

const ORIGIN = [TrackingContext.LIVE_CHAT, TrackingItem.BUTTON, TrackingAction.CLICKED].join('_');

/** Returns a function that opens the live chat and tells analytics which page and question led there. */
export function useLiveChatFrom() {
  const openChat = useOpenChat();
  return (originPage: string, question?: string) =>
    openChat({
      origin: ORIGIN,
      screen: [originPage, question, TrackingItem.PAGE].filter(Boolean).join('_'),
    });
}
