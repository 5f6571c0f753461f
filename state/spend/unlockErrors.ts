/** The error codes of refused unlocks to which the purchase journey responds in a way of its own. */
export const HANDLED_UNLOCK_CARD_ERRORS = {
  ACCOUNT_SETUP_ONGOING: 'customer-account-setup-ongoing',
  NO_ACTIVE_CARD: 'purchase-card-no-active-card-found',
  EMAIL_VERIFICATION: 'customer-needs-email-verification',
  NOT_ELIGIBLE: 'customer-not-eligible',
  IDV_REQUIRED: 'idv-required',
} as const;

export const HANDLED_UNLOCK_ERRORS_ARRAY: readonly string[] = Object.values(HANDLED_UNLOCK_CARD_ERRORS);
