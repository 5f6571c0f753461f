import { useIsFocused } from '@react-navigation/native';
import { useEffectEvent, useLayoutEffect } from 'react';
import { useIsCovered } from '@/ui/overlays/Beneath';
import type { PadKeyboard } from './usePadKeyboard';

/** Lets the keyboard type on the pad of the screen in front. */
export function usePadKeyboard({ onDigit, onBackspace }: PadKeyboard) {
  const isFocused = useIsFocused();
  const isCovered = useIsCovered();

  const type = useEffectEvent(({ key, repeat, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
    if (repeat || ctrlKey || metaKey || altKey) return;
    if (/^\d$/.test(key)) onDigit?.(Number(key));
    if (key === 'Backspace') onBackspace?.();
  });

  // A layout effect starts to listen before the pad is drawn, so that no digit is lost if the customer types at once.
  useLayoutEffect(() => {
    if (!isFocused || isCovered) return;
    const listen = (event: KeyboardEvent) => type(event);
    document.addEventListener('keydown', listen);
    return () => document.removeEventListener('keydown', listen);
  }, [isFocused, isCovered]);
}
