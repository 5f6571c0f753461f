/** With `hidden`, a browser would scroll to the page that gets the focus, though the carousel turns to it itself. */
export const clipped = { overflow: 'clip' };

/** Lets a browser move what it has drawn. Otherwise it draws the whole screen anew. */
export const moving = { willChange: 'transform' };
