import { Platform, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * For a list under a search field: it can be scrolled clear of the keyboard. Scrolling closes the keyboard;
 * on an iPhone only once the finger reaches it.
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
