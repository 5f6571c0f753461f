const ELLIPSIS = '...';

/** A text that is longer than that ends in dots. */
export const fitText = (text = '', limit = 18) =>
  text.length > limit ? text.slice(0, limit - ELLIPSIS.length) + ELLIPSIS : text;
