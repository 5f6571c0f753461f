import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { afterFrame } from '@/shared/device/afterFrame';

/**
 * Moves the focus of keyboard and screen reader along with the customer: to the heading of a screen that opens, and
 * back to where it was on a screen that shows again.
 */
export function KeyboardPlace() {
  const mark = useRef<HostInstance>(null);
  const place = useRef<HTMLElement>(undefined);
  const isInFront = useIsFocused();

  useEffect(() => {
    // Two levels up, so that the header belongs to the screen too.
    const screen = (mark.current as HTMLElement | null)?.parentElement?.parentElement;
    if (!screen || !isInFront) return;
    const notePlace = ({ target }: FocusEvent) => {
      place.current = target as HTMLElement;
    };
    screen.addEventListener('focusin', notePlace);
    // Waits for the first frame, because moving the focus would delay it.
    const stay = afterFrame(() => isAstray(screen) && goTo(screen, place.current));
    return () => {
      stay();
      screen.removeEventListener('focusin', notePlace);
    };
  }, [isInFront]);

  return <View ref={mark} style={{ display: 'none' }} />;
}

/** Whether the focus is nowhere, on a covered screen or in a dialog that closes. On the tab bar it may stay. */
function isAstray(screen: HTMLElement) {
  const { activeElement, body } = document;
  if (!activeElement || activeElement === body || activeElement === screen) return true;
  return activeElement.closest('[aria-hidden=true], [role=dialog]') !== null;
}

function goTo(screen: HTMLElement, place?: HTMLElement) {
  if (place !== screen && place?.checkVisibility()) {
    place.focus({ preventScroll: true });
    return;
  }
  // Only the title will do: the other headings belong to parts of the screen, further down.
  const titles = [...screen.querySelectorAll<HTMLElement>('h1')];
  const start = titles.find((title) => title.checkVisibility() && !title.closest('[aria-hidden=true]'));
  const target = start ?? screen;
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}
