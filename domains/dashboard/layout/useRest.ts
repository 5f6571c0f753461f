import type { RefObject } from 'react';

/** Phones are told where to come to rest. */
export function useRest(_list: RefObject<unknown>, _cardHeight: number, _isHeld: RefObject<boolean>) {}
