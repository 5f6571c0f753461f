import type { GestureResponderEvent, PressableProps } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Only browsers need this: on a phone the system itself turns a key into a press. */
export const pressByKey = (_key: ' ' | 'Enter', _press: Press): Pick<PressableProps, 'onKeyDown'> => ({});
