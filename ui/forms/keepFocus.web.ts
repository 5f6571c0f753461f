import type { MouseEvent } from 'react';

/** For the frame of a field: a press beside the text does not take the focus from it. */
export const keepFocus = {
  onMouseDown: (event: MouseEvent) => {
    if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
  },
};
