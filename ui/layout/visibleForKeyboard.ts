import type { ViewStyle } from 'react-native';

/** Only browsers need this: a phone's keyboard skips what is hidden from screen readers. */
export const visibleForKeyboard = (_isVisible: boolean): ViewStyle => ({});
