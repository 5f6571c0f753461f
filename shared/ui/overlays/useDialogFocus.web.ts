import { useEffect, useEffectEvent, useRef } from 'react';

/** Keeps the keyboard within what lies over the screen: Tab does not leave it, Escape closes it. */
export function useDialogFocus(onClose: () => void) {
  const area = useRef<HTMLElement>(null);
  const close = useEffectEvent(onClose);

  useEffect(() => {
    const dialog = area.current;
    const focusedBefore = document.activeElement;
    // The browser would scroll the whole app towards a sheet that is still on its way up.
    const focus = () => dialog?.focus({ preventScroll: true });
    focus();

    const keepWithin = ({ target }: FocusEvent) => {
      // Another dialog may lie over this one.
      if (target instanceof Element && !target.closest('[aria-modal=true]')) focus();
    };
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && dialog?.contains(document.activeElement)) close();
    };
    document.addEventListener('focusin', keepWithin);
    document.addEventListener('keyup', closeOnEscape);
    return () => {
      document.removeEventListener('focusin', keepWithin);
      document.removeEventListener('keyup', closeOnEscape);
      if (focusedBefore instanceof HTMLElement) focusedBefore.focus();
    };
  }, []);
  return area;
}
