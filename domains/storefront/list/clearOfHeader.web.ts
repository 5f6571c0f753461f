/** Keeps a row that gets the keyboard focus from hiding behind the fixed header. */
export const clearOfHeader = { style: { scrollPaddingTop: 140 } };
