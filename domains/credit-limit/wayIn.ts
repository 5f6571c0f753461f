/** In milliseconds. What moves on the screen waits until it has come in. */
export const WAY_IN = 500;
