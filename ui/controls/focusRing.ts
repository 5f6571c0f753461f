import { colors } from '@/shared/theme/colors';

// No width is set, so only browsers draw the ring, and only for the keyboard. This green shows on white and on slate.

export const focusRing = { outlineColor: colors.green.light, outlineOffset: 3 };

/** Draws the ring inside the control: for controls at the screen's edge, or in a box that would cut off the ring. */
export const innerFocusRing = { outlineOffset: -3 };

/** For an area that the app itself focuses, such as a new dialog: only the controls in it need a ring. */
export const noFocusRing = { outlineStyle: 'solid', outlineWidth: 0 } as const;
