/** The steps in which a purchase is set up. A purchase at a certain shop has only the second. */
export const ECJStep = { WHERE_TO_PAY: 'WHERE_TO_PAY', HOW_TO_PAY: 'HOW_TO_PAY' } as const;
export type ECJStep = (typeof ECJStep)[keyof typeof ECJStep];
