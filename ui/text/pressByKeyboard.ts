import type { TextProps } from 'react-native';

/** Only browsers need this: on a phone the system itself turns a key into a press. */
export const pressByKeyboard = (_press: TextProps['onPress']): TextProps => ({});
