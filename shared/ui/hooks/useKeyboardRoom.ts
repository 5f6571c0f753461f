import { useState } from 'react';
import { Platform, type ScrollViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardListener } from './useKeyboardListener';

/** For a list under a field that is being typed into: it scrolls clear of the keyboard, and sends it away. */
export function useKeyboardRoom(): ScrollViewProps {
  const { bottom } = useSafeAreaInsets();
  const [keyboard, setKeyboard] = useState(0);
  useKeyboardListener({
    onShow: ({ endCoordinates }) => setKeyboard(endCoordinates.height),
    onHide: () => setKeyboard(0),
  });
  return {
    contentContainerStyle: { paddingBottom: keyboard + bottom },
    keyboardDismissMode: Platform.OS === 'ios' ? 'interactive' : 'on-drag',
    keyboardShouldPersistTaps: 'handled',
  };
}
