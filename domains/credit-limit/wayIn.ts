/** How long a screen's opening animation takes, in milliseconds. Other animations on the screen wait for its end. */
export const WAY_IN = 500;
