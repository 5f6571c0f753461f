/** On a phone a press leaves the focus where it is. */
export const keepFocus = {};
