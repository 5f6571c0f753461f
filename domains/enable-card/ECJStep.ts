/** The steps in which a purchase is set up. Only a purchase with Varbo Anywhere has the first. */
export const ECJStep = { WHERE_TO_PAY: 'WHERE_TO_PAY', HOW_TO_PAY: 'HOW_TO_PAY' } as const;
export type ECJStep = (typeof ECJStep)[keyof typeof ECJStep];
