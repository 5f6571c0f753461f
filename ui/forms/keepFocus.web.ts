import type { MouseEvent } from 'react';

/** Props for the frame around a text field: a press beside the text doesn't take the focus from the field. */
export const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
};
