/** How long a screen's opening animation takes, in milliseconds. What moves on the screen waits for its end. */
export const WAY_IN = 500;
