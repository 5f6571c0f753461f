/** Lets a browser bring a row to rest where an item with this style begins. */
export const snapPoint = { scrollSnapAlign: 'start' };
