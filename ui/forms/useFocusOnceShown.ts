import { type RefObject, useEffect } from 'react';
import { Platform, type TextInputInstance } from 'react-native';
import { afterFrame } from '@/shared/device/afterFrame';

/** Android's keyboard would stop the screen while it comes in. */
const UNTIL_READY = Platform.OS === 'android' ? 50 : 0;

/** Begins the typing right after the first frame, which would wait for it otherwise. */
export function useFocusOnceShown(field: RefObject<TextInputInstance | null>) {
  useEffect(() => afterFrame(() => field.current?.focus(), UNTIL_READY), [field]);
}
