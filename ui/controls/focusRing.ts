import { colors } from '@/shared/theme/colors';

// Without a width: only a browser draws it, and only for the keyboard. This green is seen on white and on slate.

export const focusRing = { outlineColor: colors.green.light, outlineOffset: 3 };

/** For what reaches the screen's edge or is cut off at its own. */
export const innerFocusRing = { outlineOffset: -3 };

/** For a dialog: it takes the focus when it opens, but what counts are the controls within. */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
