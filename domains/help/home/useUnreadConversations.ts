import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { liveChat } from '@/platform/liveChat';
import { useHelpFailure } from '@/ui/help/useHelpFailure';

/** How many conversations with support hold something new, asked each time the screen comes to the front. */
export function useUnreadConversations() {
  const [count, setCount] = useState(0);
  const fail = useHelpFailure();

  // Must stay the same function: a new one would make `useFocusEffect` ask again.
  const refresh = useCallback(() => {
    let isWanted = true;
    const take = (unread: number) => {
      if (isWanted) setCount(unread);
    };
    liveChat.getUnreadConversationCount().then(take, () => {});
    return () => {
      isWanted = false;
    };
  }, []);
  useFocusEffect(refresh);

  const open = () => {
    setCount(0);
    liveChat.presentMessages().catch(fail);
  };
  return { count, open };
}
