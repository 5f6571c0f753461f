import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Adds the key that a browser leaves out: the space bar for checkboxes and switches, Enter for texts. */
export const pressByKey = (key: ' ' | 'Enter', press: Press) => ({
  onKeyDown: (event: GestureResponderEvent & KeyboardEvent) => {
    if (event.key !== key) return;
    // Otherwise the page would scroll.
    if (key === ' ') event.preventDefault();
    // Otherwise a text around this one would be pressed as well.
    event.stopPropagation();
    if (!event.repeat) press(event);
  },
});
