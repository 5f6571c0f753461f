/** Only browsers need this: on a phone a press leaves the focus where it is. */
export const keepFocus = {};
