/** Where a browser lets a row come to rest. */
export const snapPoint = { scrollSnapAlign: 'start' };
