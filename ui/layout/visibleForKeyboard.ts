import type { ViewStyle } from 'react-native';

/** Does nothing on phones. External keyboards skip what is hidden from screen readers on iPhones, but not on Android. */
export const visibleForKeyboard = (_isVisible: boolean): ViewStyle => ({});
