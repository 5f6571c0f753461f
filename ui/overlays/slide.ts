import { Easing } from 'react-native-reanimated';

/** How sheets come and go. */
export const SLIDE = { duration: 300, easing: Easing.out(Easing.cubic) };
