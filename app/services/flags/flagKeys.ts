export const BooleanFlag = {
  RENEW_HEADER_RESET: 'mobile-renew-header-reset',
} as const;
