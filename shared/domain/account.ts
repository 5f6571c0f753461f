/** The settings that the back end keeps for a customer. */
export const UserSettingType = {
  BOOST_ENABLED: 'BOOST_ENABLED',
  DEFAULT_PURCHASE_TYPE: 'DEFAULT_PURCHASE_TYPE',
  DEFAULT_WALLET_PURCHASE_TYPE: 'DEFAULT_WALLET_PURCHASE_TYPE',
  AUTO_BILLING_ENABLED: 'AUTO_BILLING_ENABLED',
  ONLINE_PURCHASE_TYPE_DEFAULT: 'ONLINE_PURCHASE_TYPE_DEFAULT',
  IN_STORE_PURCHASE_TYPE_DEFAULT: 'IN_STORE_PURCHASE_TYPE_DEFAULT',
  APPLY_REWARDS_DEFAULT: 'APPLY_REWARDS_DEFAULT',
  PURCHASE_TYPE_ADVANCED_SETTINGS_VISIBLE: 'PURCHASE_TYPE_ADVANCED_SETTINGS_VISIBLE',
} as const;
export type UserSettingType = (typeof UserSettingType)[keyof typeof UserSettingType];

export const LoggingLevel = { INFO: 'info', WARN: 'warn', ERROR: 'error', DEBUG: 'debug' } as const;
export type LoggingLevel = (typeof LoggingLevel)[keyof typeof LoggingLevel];

/** The log level of each error code with which linking a US bank account can end. */
export const PLAID_LOGGING_LEVEL: Record<string, LoggingLevel> & { default: LoggingLevel } = {
  INVALID_CREDENTIALS: LoggingLevel.INFO,
  INVALID_LINK_TOKEN: LoggingLevel.ERROR,
  INTERNAL_SERVER_ERROR: LoggingLevel.ERROR,
  INVALID_PUBLIC_TOKEN: LoggingLevel.ERROR,
  UNAUTHORIZED_ENVIRONMENT: LoggingLevel.ERROR,
  UNAUTHORIZED_ROUTE_ACCESS: LoggingLevel.ERROR,
  PRODUCT_UNAVAILABLE: LoggingLevel.ERROR,
  INVALID_WEBHOOK_VERIFICATION_KEY_ID: LoggingLevel.ERROR,
  INVALID_FIELD: LoggingLevel.ERROR,
  INVALID_HEADERS: LoggingLevel.ERROR,
  MISSING_FIELDS: LoggingLevel.ERROR,
  TOO_MANY_VERIFICATION_ATTEMPTS: LoggingLevel.WARN,
  INVALID_PRODUCTS: LoggingLevel.WARN,
  INVALID_PRODUCT: LoggingLevel.WARN,
  INVALID_PROCESSOR_TOKEN: LoggingLevel.WARN,
  USER_PERMISSION_REVOKED: LoggingLevel.WARN,
  INVALID_INSTITUTION: LoggingLevel.WARN,
  NO_LONGER_AVAILABLE: LoggingLevel.WARN,
  NOT_FOUND: LoggingLevel.WARN,
  SANDBOX_ONLY: LoggingLevel.WARN,
  UNKNOWN_FIELDS: LoggingLevel.WARN,
  PRODUCT_NOT_ENABLED: LoggingLevel.WARN,
  INCOME_VERIFICATION_UPLOAD_ERROR: LoggingLevel.WARN,
  INCOME_VERIFICATION_FAILED: LoggingLevel.WARN,
  VERIFICATION_STATUS_PENDING_APPROVAL: LoggingLevel.WARN,
  PLANNED_MAINTENANCE: LoggingLevel.WARN,
  default: LoggingLevel.WARN,
};

/** The brand of a linked debit card. Mastercard goes by two names. */
export const CardType = { MASTERCARD: 'mastercard', MASTERCARD_OLD: 'master-card', VISA: 'visa' } as const;
export type CardType = (typeof CardType)[keyof typeof CardType];

export const DebitCardType = { MASTER_CARD: 'mastercard', VISA: 'visa' } as const;
export type DebitCardType = (typeof DebitCardType)[keyof typeof DebitCardType];
