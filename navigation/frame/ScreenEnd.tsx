/** On a phone a screen takes all that is on it away with it. */
export const ScreenEnd = () => null;
