import { useEffect } from 'react';
import { announce } from '@/platform/screenReader';

/** Has a phone's screen reader say a text as soon as it shows. Browsers go by its role. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
