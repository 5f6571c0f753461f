/** Phones do so by themselves. */
export const paintedInSight = {};
