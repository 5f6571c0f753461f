import { LinearTransition } from 'react-native-reanimated';

/** In a browser only ready-made transitions work, no function of our own. */
export const FilterLayout = LinearTransition;
