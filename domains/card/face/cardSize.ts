/** The size of the card's face, in points. */
export const CARD_WIDTH = 342;
export const CARD_HEIGHT = 180;

/** The height of the two logos at the top of the card. */
export const CARD_HEADER_HEIGHT = 30;
