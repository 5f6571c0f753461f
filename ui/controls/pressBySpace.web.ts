import type { KeyboardEvent } from 'react';

/** Lets the space bar press checkboxes and switches. In a browser, `Pressable` by itself does so only for buttons. */
export const pressBySpace = (press: () => void) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (event.key !== ' ') return;
    event.preventDefault();
    if (!event.repeat) press();
  },
});
