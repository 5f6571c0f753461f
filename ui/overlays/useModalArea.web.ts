import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { afterFrame } from '@/shared/device/afterFrame';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';
import { useIsCovered } from './Beneath';

/**
 * Keeps the keyboard's focus within a dialog, and names the dialog by its heading. Escape closes it. The browser's
 * back button calls `onBack`, which closes it too by default.
 */
export function useModalArea(onClose: () => void, onBack = onClose) {
  const area = useRef<HTMLElement>(null);
  // Noted at the first render: a field in the dialog may take the focus as soon as it is drawn.
  const [focusedBefore] = useState(() => document.activeElement);
  const isCovered = useIsCovered();
  const isInFront = useEffectEvent(() => !isCovered);
  const close = useEffectEvent(onClose);

  useAndroidBackButton(() => {
    onBack();
    return true;
  });

  useEffect(() => {
    const dialog = area.current;
    if (!dialog) return;
    let focusedAfterwards = focusedBefore;
    const callOff = afterFrame(() => {
      if (!dialog.contains(document.activeElement)) focus(dialog);
    });

    const keepWithin = ({ target }: FocusEvent) => {
      if (!(target instanceof Element) || dialog.contains(target) || !isInFront()) return;
      // Without https a browser copies texts through a `textarea` that exists only for a moment and needs the focus.
      if (target.matches('body > textarea')) return;
      // A screen that opens beneath focuses its heading or first field. It gets the focus once the dialog closes.
      if (target.matches('input, [tabindex="-1"]')) focusedAfterwards = target;
      focus(dialog);
    };
    // A button that is disabled by its own press loses the focus, which has to stay in the dialog.
    const takeBack = () =>
      setTimeout(() => {
        if (document.activeElement === document.body && isInFront()) focus(dialog);
      });
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && isInFront()) close();
    };
    // A field that takes the focus while its sheet is still below the screen would pull the sheet up too far.
    const stayInPlace = ({ target }: Event) => {
      if (target instanceof Element && getComputedStyle(target).overflowY === 'hidden') target.scrollTop = 0;
    };
    const listening = new AbortController();
    document.addEventListener('focusin', keepWithin, listening);
    dialog.addEventListener('focusout', takeBack, listening);
    document.addEventListener('keyup', closeOnEscape, listening);
    dialog.addEventListener('scroll', stayInPlace, { capture: true, signal: listening.signal });
    return () => {
      callOff();
      listening.abort();
      focus(focusedAfterwards);
    };
  }, [focusedBefore]);

  useEffect(() => {
    const dialog = area.current;
    if (!dialog) return;
    const { ariaLabel } = dialog;
    const nameByHeading = () => {
      dialog.ariaLabel = dialog.querySelector('h1, h2, h3, h4, h5, h6')?.textContent || ariaLabel;
    };
    nameByHeading();
    const observer = new MutationObserver(nameByHeading);
    observer.observe(dialog, { subtree: true, childList: true, characterData: true });
    return () => observer.disconnect();
  }, []);
  return area;
}

/** Without `preventScroll` the browser would move the whole app towards a sheet that is still on its way up. */
function focus(element: Element | null) {
  if (element instanceof HTMLElement) element.focus({ preventScroll: true });
}
