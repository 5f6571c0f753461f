/** On a phone, all that is on a screen disappears together with it. */
export const ScreenEnd = () => null;
