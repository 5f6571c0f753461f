/** A browser would scroll to what the keyboard reaches, though it comes by itself. */
export const clipped = { overflow: 'clip' };

/** Lets a browser move what it has drawn. Otherwise it draws the whole screen anew. */
export const moving = { willChange: 'transform' };
