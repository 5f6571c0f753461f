// The back end sends and expects these values letter for letter, unless a comment says otherwise.

/** How far a purchase is paid. */
export const PaymentType = { ON_GOING: 1, COMPLETED: 2, PARTIAL_REFUNDED: 3, FULLY_REFUNDED: 4 } as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

export const TrasactionTypeID = { onGoing: 1, completed: 2, partiallyRefund: 3, fullyRefund: 4 } as const;
export type TrasactionTypeID = (typeof TrasactionTypeID)[keyof typeof TrasactionTypeID];

/** How an instalment stands. */
export const PaymentStatusID = { OPEN: 1, PAID: 2, REFUND: 3, CANCELLED: 4 } as const;
export type PaymentStatusID = (typeof PaymentStatusID)[keyof typeof PaymentStatusID];

export const InstalmentStatus = {
  OUTSTANDING: 'outstanding',
  DUE: 'due',
  OVERDUE: 'overdue',
  PAID: 'paid',
  CANCELLED: 'cancelled',
  SUSPENDED: 'suspended',
} as const;
export type InstalmentStatus = (typeof InstalmentStatus)[keyof typeof InstalmentStatus];

export const PaymentSource = { MANUAL: 'manual', BILLING: 'billing', DOWN_PAYMENT: 'downpayment' } as const;
export type PaymentSource = (typeof PaymentSource)[keyof typeof PaymentSource];

export const LoanPaymentType = { CARD: 'card', WALLET: 'wallet' } as const;
export type LoanPaymentType = (typeof LoanPaymentType)[keyof typeof LoanPaymentType];

export const LoanStatus = {
  DUE: 'due',
  OVERDUE: 'overdue',
  SUSPENDED: 'suspended',
  CANCELLED: 'cancelled',
  WRITTEN_OFF: 'written-off',
} as const;
export type LoanStatus = (typeof LoanStatus)[keyof typeof LoanStatus];

/** The choices for paying one purchase early. Only analytics gets these values. */
export const PaymentOptions = {
  PayAllNow: 'PAY_ALL',
  PayNextInstalment: 'PAY_NEXT_INSTALMENT',
  CustomPayment: 'CUSTOM_PAYMENT',
} as const;
export type PaymentOptions = (typeof PaymentOptions)[keyof typeof PaymentOptions];

/** The choices for paying several purchases at once. Only analytics gets these values. */
export const PaymentOptionsMultiple = {
  PayOverdue: 'PAY_OVERDUE',
  PayAllOutstanding: 'PAY_ALL_OUTSTANDING',
  PaySelectedPeriod: 'PAY_SELECTED_PERIOD',
} as const;
export type PaymentOptionsMultiple = (typeof PaymentOptionsMultiple)[keyof typeof PaymentOptionsMultiple];

export const PaymentSourceType = { CUSTOM: 'CUSTOM' } as const;
export type PaymentSourceType = (typeof PaymentSourceType)[keyof typeof PaymentSourceType];

export const PaymentFailedErrorCode = { INSUFFICIENT_FUNDS: 'D102', TOO_MANY_ATTEMPTS: 'D110' } as const;
export type PaymentFailedErrorCode = (typeof PaymentFailedErrorCode)[keyof typeof PaymentFailedErrorCode];

/** CREATED is paid, PENDING has a 3-D Secure step to come, CREATING may be paid or not. All others have failed. */
export const Status3ds = {
  CREATING: 'CREATING',
  PENDING: 'PENDING',
  DISPUTED: 'DISPUTED',
  VOIDED: 'VOIDED',
  CREATED: 'CREATED',
  DECLINED: 'DECLINED',
} as const;
export type Status3ds = (typeof Status3ds)[keyof typeof Status3ds];

/** The payment calendar's views, in the order in which they are offered. Only analytics gets these values. */
export const CalendarViewType = {
  ALL: 'all',
  DAILY: 'daily',
  WEEKLY: 'weekly',
  MONTHLY: 'monthly',
} as const;
export type CalendarViewType = (typeof CalendarViewType)[keyof typeof CalendarViewType];
