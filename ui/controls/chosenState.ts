import type { PressableProps } from 'react-native';

/** Lets a screen reader say whether a control is the chosen one. */
export const chosenState = (selected?: boolean): PressableProps => ({ 'aria-selected': selected });
