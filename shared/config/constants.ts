/** How long the app waits for an answer, in milliseconds. The back end may still carry out the request after that. */
export const LONGEST_REQUEST = 60_000;

/**
 * How long the app waits before each new try to fetch what a customer can't do without, in milliseconds. The pauses
 * grow, since each failure shows a toast.
 */
export const GROWING_PAUSES = [4000, 12_000, 36_000];

/** The card number is drawn to fit the card: larger system text must not push it out. */
export const CREDIT_CARD_MAX_FONT_SIZE_MULTIPLIER = 1.1;

/** The smallest purchases that can be paid over six weeks and over three months, in pounds, euros or dollars. */
export const MINIMUM_SPEND_AMOUNT_FOR_BNPL = 10;
export const MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS = 75;

export const US_DEFAULT_TIMEZONE = 'EST';
export const NEW_YORK_TIMEZONE_NAME = 'America/New_York';
export const LONDON_TIMEZONE_NAME = 'Europe/London';
