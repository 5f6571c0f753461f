/** Of the card's face, in points. */
export const CARD_WIDTH = 342;
export const CARD_HEIGHT = 180;

/** Of the two marks at its top. */
export const CARD_HEADER_HEIGHT = 30;
