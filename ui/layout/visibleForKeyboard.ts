import type { ViewStyle } from 'react-native';

/** Does nothing on phones. An external keyboard skips what screen readers skip on iPhones, but not on Android. */
export const visibleForKeyboard = (_isVisible: boolean): ViewStyle => ({});
