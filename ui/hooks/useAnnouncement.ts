import { useEffect } from 'react';
import { announce } from '@/platform/screenReader';

/** Has a phone's screen reader say a text as soon as it shows. In a browser the text's `role` does that. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
