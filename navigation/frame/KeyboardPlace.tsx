/** Only in a browser does the app itself have to move the keyboard focus from screen to screen. */
export const KeyboardPlace = () => null;
