import { LinearTransition } from 'react-native-reanimated';

/** A browser only knows the ready-made ones. */
export const FilterLayout = LinearTransition;
