import type { RefObject } from 'react';

/** A phone has no mouse. */
export const useMouseDrag = (_row: RefObject<unknown>, _interval?: number) => {};
