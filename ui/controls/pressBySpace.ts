import type { PressableProps } from 'react-native';

/** Only browsers need this: on a phone the system itself turns a key into a press. */
export const pressBySpace = (_press: () => void): PressableProps => ({});
