import type { RefObject } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** Does nothing on a phone: there the list itself snaps to where it comes to rest. */
export function useRest(_list: RefObject<unknown>, _cardHeight: number, _hold: SharedValue<number>) {}
