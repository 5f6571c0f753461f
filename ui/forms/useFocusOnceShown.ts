import { type RefObject, useEffect } from 'react';
import { Platform, type TextInputInstance } from 'react-native';
import { afterFrame } from '@/shared/device/afterFrame';

/** In milliseconds. If Android's keyboard came earlier, it would hold up the screen that is sliding in. */
const UNTIL_READY = Platform.OS === 'android' ? 50 : 0;

/** Focuses a field right after the screen's first frame: earlier, the focus would delay that frame. */
export function useFocusOnceShown(field: RefObject<TextInputInstance | null>) {
  useEffect(() => afterFrame(() => field.current?.focus(), UNTIL_READY), [field]);
}
