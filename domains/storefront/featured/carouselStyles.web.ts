/** With `hidden`, a browser would scroll to the page that gets the focus, though the carousel turns to it itself. */
export const clipped = { overflow: 'clip' };

/** Lets a browser draw a page once and then just move it. Otherwise it draws the whole screen again and again. */
export const moving = { willChange: 'transform' };
