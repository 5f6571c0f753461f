import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { useOpenChat } from '../hooks/useOpenChat';

const ORIGIN = [TrackingContext.LIVE_CHAT, TrackingItem.BUTTON, TrackingAction.CLICKED].join('_');

/** Gives what opens the live chat and reports from which page, and which question, the customer comes. */
export function useLiveChatFrom() {
  const openChat = useOpenChat();
  return (originPage: string, question?: string) =>
    openChat({
      origin: ORIGIN,
      screen: [originPage, question, TrackingItem.PAGE].filter(Boolean).join('_'),
    });
}
