/** Tells a screen reader that the tab is open. */
export const selected = { accessibilityState: { selected: true } };
