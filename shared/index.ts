// The vocabulary that every room shares. Modules inside shared/ import each other, never this entry.
export * from './domain/account';
export * from './domain/country';
export { formatDate } from './domain/dates';
export { calculateLoanPaymentBreakdown } from './domain/loanBreakdown';
export * from './domain/money';
export * from './domain/payment';
export * from './domain/purchase';
export { getRequestSelector, requestReducer } from './domain/requestState';
export * from './domain/tracking';
export { TransactionHelper } from './domain/transactionState';
export { useRequestSelector, useRequestState } from './domain/useRequestState';
export { useThrottleEffect } from './domain/useThrottleEffect';
export {
  StatuspageComponentKey,
  type StatuspageIncident,
  StatuspageStatus,
} from './statuspage/incidents';
export { StatuspageContext, StatuspageProvider, useStatuspage } from './statuspage/StatuspageProvider';
export * from './ui/theme/colors';
export { SpacingStyle } from './ui/theme/spacing';
export { defaultTheme } from './ui/theme/theme';
