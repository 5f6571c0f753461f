import type { PressableProps } from 'react-native';

/** On a phone the system itself presses a control for its assistive devices. */
export const pressBySpace = (_press: () => void): PressableProps => ({});
