import type { ViewStyle } from 'react-native';

/** Phones go by what screen readers are told. */
export const visibleForKeyboard = (_isVisible: boolean): ViewStyle => ({});
