import type { GestureResponderEvent, TextProps } from 'react-native';

type KeyEvent = GestureResponderEvent & { key: string };

/** A browser focuses a pressable text but leaves its Enter key to us. */
export const pressByKeyboard = (press: NonNullable<TextProps['onPress']>) => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key === 'Enter') press(event);
  },
});
