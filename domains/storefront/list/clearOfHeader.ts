/** Empty on phones: only a browser scrolls a row into view when the keyboard reaches it. */
export const clearOfHeader = {};
