import type { TextProps } from 'react-native';

/** On a phone the system itself presses a text for its assistive devices. */
export const pressByKeyboard = (_press: TextProps['onPress']): TextProps => ({});
