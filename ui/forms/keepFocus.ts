/** Only browsers need this: on a phone a button that is pressed doesn't take the focus. */
export const keepFocus = {};
