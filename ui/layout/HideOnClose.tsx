/** On a phone, all that is on a screen or a sheet disappears together with it. */
export const HideOnClose = () => null;
