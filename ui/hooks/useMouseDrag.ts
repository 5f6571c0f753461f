import type { RefObject } from 'react';

/** Only browsers need this: a phone has no mouse. */
export const useMouseDrag = (_row: RefObject<unknown>, _interval?: number) => {};
