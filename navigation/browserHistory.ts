/** Phones have no such thing. */
export const followInBrowser = () => {};
