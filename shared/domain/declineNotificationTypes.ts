/** The reasons for declining a card payment that `DeclineNotificationScreen` explains. */
export const DECLINE_NOTIFICATION_TYPES = {
  NOT_UNLOCKED_RETAILER: 'NotUnlockedRetailer',
  INSUFFICIENT_FUNDS: 'InsufficientFunds',
  WRONG_RETAILER_UNLOCKED: 'WrongRetailerUnlocked',
  BLOCKED_MERCHANT: 'BlockedMerchant',
  OVERDUE_INSTALMENT: 'OverdueInstalment',
  COMPLETE_IDV: 'CompleteIDV',
  ACQUIRER_DECLINED: 'AcquirerDeclined',
  LIMIT_MONTHLY: 'LimitMonthly',
  LIMIT_DAILY: 'LimitDaily',
  LIMIT_TRANSACTION: 'LimitTransaction',
  LIMIT_SPLIT: 'LimitSplit',
} as const;
export type DECLINE_NOTIFICATION_TYPES =
  (typeof DECLINE_NOTIFICATION_TYPES)[keyof typeof DECLINE_NOTIFICATION_TYPES];
