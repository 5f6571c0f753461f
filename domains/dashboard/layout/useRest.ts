import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** Phones are told where to come to rest. */
export function useRest(_list: RefObject<unknown>, _cardHeight: number, _hold: SharedValue<number>) {}
