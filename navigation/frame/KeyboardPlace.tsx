/** Phones have no such thing. */
export const KeyboardPlace = () => null;
