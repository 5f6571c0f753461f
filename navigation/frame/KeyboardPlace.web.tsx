import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { afterFrame } from '@/shared/device/afterFrame';

/**
 * Keyboard and screen reader follow the customer: to the heading of a screen that opens, and back to where they were in
 * one that shows again.
 */
export function KeyboardPlace() {
  const mark = useRef<HostInstance>(null);
  const place = useRef<HTMLElement>(undefined);
  const isInFront = useIsFocused();

  useEffect(() => {
    // The header is part of the screen.
    const screen = (mark.current as HTMLElement | null)?.parentElement?.parentElement;
    if (!screen || !isInFront) return;
    const notePlace = ({ target }: FocusEvent) => {
      place.current = target as HTMLElement;
    };
    screen.addEventListener('focusin', notePlace);
    // The first frame would wait for it.
    const stay = afterFrame(() => isAstray(screen) && goTo(screen, place.current));
    return () => {
      stay();
      screen.removeEventListener('focusin', notePlace);
    };
  }, [isInFront]);

  return <View ref={mark} style={{ display: 'none' }} />;
}

/** On nothing in particular, on a screen that is covered, or in a dialog that closes. The tab bar stays in reach. */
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
  // A screen without a title has its parts' headings only, which stand further down.
  const titles = [...screen.querySelectorAll<HTMLElement>('h1')];
  const start = titles.find((title) => title.checkVisibility() && !title.closest('[aria-hidden=true]'));
  const target = start ?? screen;
  target.tabIndex = -1;
  target.style.outline = 'none';
  target.focus({ preventScroll: true });
}
