// The vocabulary that every room shares. Modules inside shared/ import each other, never this entry.

export { getRequestSelector, requestReducer } from '@/shared/store/requestState';
export { useRequestSelector, useRequestState } from '@/shared/store/useRequestState';
export { useThrottleEffect } from '@/shared/ui/hooks/useThrottleEffect';
export * from './domain/account';
export * from './domain/country';
export { formatDate } from './domain/dates';
export { calculateLoanPaymentBreakdown } from './domain/loanBreakdown';
export * from './domain/money';
export * from './domain/payment';
export * from './domain/purchase';
export * from './domain/tracking';
export { TransactionHelper } from './domain/transactionState';
export {
  StatuspageComponentKey,
  type StatuspageIncident,
  StatuspageStatus,
} from './statuspage/incidents';
export { StatuspageContext, StatuspageProvider, useStatuspage } from './statuspage/StatuspageProvider';
export * from './ui/theme/colors';
export { SpacingStyle } from './ui/theme/spacing';
export { defaultTheme } from './ui/theme/theme';
