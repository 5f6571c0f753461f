// In percent.

/** Used where the back end sends no rate. */
export const REWARDS_PERCENTAGE_FALLBACK_RATE = 2;
export const NON_AFFILIATE_REWARDS_PERCENTAGE_FALLBACK_RATE = 0.5;

/** The highest rate that a promotion promises. */
export const MAX_REWARDS_PERCENTAGE_RATE = 5;
