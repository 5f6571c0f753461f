/** How far the customer has come with a payment. */
export const PayNowStep = {
  SELECT_WAY_TO_PAY: 'SELECT_WAY_TO_PAY',
  WAY_TO_PAY_SELECTED: 'WAY_TO_PAY_SELECTED',
  /** The amount of a partial payment is typed. */
  MAKING_CUSTOM_PAYMENT: 'MAKING_CUSTOM_PAYMENT',
  /** The card's security code is typed. */
  PROVIDE_CVV: 'PROVIDE_CVV',
} as const;
export type PayNowStep = (typeof PayNowStep)[keyof typeof PayNowStep];
