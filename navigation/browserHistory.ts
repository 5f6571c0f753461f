/** Phones have no such thing. */
export const browserHistory = undefined;
