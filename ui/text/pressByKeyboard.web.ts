import type { GestureResponderEvent, TextProps } from 'react-native';

type KeyEvent = GestureResponderEvent & { key: string };

/** A browser focuses a text that can be pressed, but leaves its Enter key to us. */
export const pressByKeyboard = (press: NonNullable<TextProps['onPress']>) => ({
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== 'Enter') return;
    // Otherwise a text around this one would be pressed as well.
    event.stopPropagation();
    press(event);
  },
});
