/** For the scrolling view: what the keyboard gets to comes to rest below the header that stays at the top. */
export const clearOfHeader = { style: { scrollPaddingTop: 140 } };
