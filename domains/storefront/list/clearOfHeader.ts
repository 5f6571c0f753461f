/** Phones scroll by touch only. */
export const clearOfHeader = {};
