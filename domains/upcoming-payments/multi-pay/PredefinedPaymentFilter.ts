export const PredefinedPaymentFilter = { ThirtyDays: 0, FourteenDays: 1, SevenDays: 2 } as const;
export type PredefinedPaymentFilter = (typeof PredefinedPaymentFilter)[keyof typeof PredefinedPaymentFilter];

/** How many days each filter looks ahead. */
export const DAYS_AHEAD: Record<PredefinedPaymentFilter, number> = {
  [PredefinedPaymentFilter.ThirtyDays]: 30,
  [PredefinedPaymentFilter.FourteenDays]: 14,
  [PredefinedPaymentFilter.SevenDays]: 7,
};
