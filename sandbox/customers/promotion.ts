/** The figures that the app advertises, to guests too. */
export const PROMOTION = { rewardsPercentage: 5, refereeValue: 10, referrerValue: 10 };
