// The names under which the app registers its font files when it starts.
export const FONT_CIRCULAR_BOOK = 'circular-book';
export const FONT_CIRCULAR_BOOK_ITALIC = 'circular-book-italic';
export const FONT_CIRCULAR_MEDIUM = 'circular-medium';
export const FONT_CIRCULAR_MEDIUM_ITALIC = 'circular-medium-italic';
export const FONT_CIRCULAR_BOLD = 'circular-bold';
export const FONT_CIRCULAR_BOLD_ITALIC = 'circular-bold-italic';
export const FONT_CIRCULAR_BLACK = 'circular-black';
export const FONT_CIRCULAR_BLACK_ITALIC = 'circular-black-italic';
