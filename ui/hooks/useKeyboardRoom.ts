import { Platform, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * For a list under a search field: it can be scrolled clear of the keyboard, and scrolling closes the keyboard. On an
 * iPhone it closes only once the finger reaches it.
 */
export function useKeyboardRoom(): ScrollViewProps {
  const { bottom } = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  return {
    contentContainerStyle: { paddingBottom: keyboard + bottom },
    keyboardDismissMode: Platform.OS === 'ios' ? 'interactive' : 'on-drag',
    keyboardShouldPersistTaps: 'handled',
  };
}
