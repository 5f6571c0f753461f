import type { KeyboardEvent } from 'react';

/** Only buttons get this from the toolkit; people expect it of checkboxes and switches too. */
export const pressBySpace = (press: () => void) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) press();
  },
});
