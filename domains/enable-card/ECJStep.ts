/** The steps in which a purchase is set up. At a shop there is only the second. */
export const ECJStep = { WHERE_TO_PAY: 'WHERE_TO_PAY', HOW_TO_PAY: 'HOW_TO_PAY' } as const;
export type ECJStep = (typeof ECJStep)[keyof typeof ECJStep];
