/** In a browser a button has no selected state. */
export const selected = { 'aria-current': 'page' };
