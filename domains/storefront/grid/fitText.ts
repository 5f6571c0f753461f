const ELLIPSIS = '...';

/** Cuts a text that is longer than the limit, and ends it in dots. */
export const fitText = (text = '', limit = 18) =>
  text.length > limit ? text.slice(0, limit - ELLIPSIS.length) + ELLIPSIS : text;
