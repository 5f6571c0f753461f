/** What the flag service calls the flags that switch something on. */
export const BooleanFlag = {
  ACQUIRER_AND_CARD_EXPIRE_BANNERS: 'acquirer-and-card-expire-date-banners',
  ADD_TO_WALLET_BANNER: 'mobile-add-to-wallet-banner',
  ANNUAL_STATEMENTS: 'mobile-annual-statements',
  ANYWHERE_STOREFRONT_ENABLED: 'mobile-anywhere-storefront',
  ARKOSE_LOGIN: 'arkose-required-login',
  ARKOSE_REGISTRATION: 'arkose-required-signup',
  AUTOBILLING_MASTER_TOGGLE: 'autobilling-master-toggle',
  CONNECTED_YAPILY_INSTITUTIONS: 'mobile-connected-yapily-institutions',
  CONTINUE_SHOPPING: 'mobile-continue-shopping',
  CUSTOM_PAYMENTS: 'custom-payments-enabled',
  DISPLAY_PURCHASE_ID: 'display-purchase-id',
  ENABLE_PAY_NOW_CVV: 'mobile-enable-pay-now-cvv',
  FAC_VERIFICATION_ENABLED: 'fac-verification-enabled',
  FORCE_UPDATE: 'mobile-force-update-screen',
  ICON_SWITCHER: 'mobile-icon-switcher',
  IN_STORE_STOREFRONT: 'mobile-instore-storefront',
  LIMIT_BUILDER: 'mobile-limit-builder',
  LOAN_SERVICE_PAYMENT_DETAILS_PAGE: 'loan-service-payment-details-page',
  LOG_TOKEN_REFRESH: 'mobile-log-token-refresh',
  LOQATE_VERIFY: 'mobile-loqate-verify',
  MAX_REWARDS_TEST: 'five-percent-maximum-rewards',
  MOBILE_TEST: 'mobile-test-flag',
  NEW_ECJ_FLOW_ENABLED: 'new-ecj-flow-enabled',
  OFFLOAD_DATA_REFETCH: 'mobile-offload-data-refetch',
  ONBOARDING_DEBIT_CARD_JOURNEY: 'mobile-onboarding-debit-card-journey',
  ONBOARDING_LIMIT_DIAL: 'mobile-onboarding-limit-dial',
  ONBOARDING_OPTIMISATION: 'mobile-onboarding-optimisation',
  ONFIDO_STUDIO_ENABLED: 'onfido-studio-enabled',
  OPEN_BANKING_ENABLED: 'open-banking-enabled',
  OPEN_BANKING_V2: 'mobile-open-banking-v2',
  OUTAGE: 'mobile-outage-screen',
  PASSCODE: 'mobile-passcode',
  PAY_OVER_3_STOREFRONT_TILE: 'pay-over-3-storefront-tile',
  PAYMENT_SERVICE_3DS_PAY_NOW: 'payment-service-3ds-pay-now',
  PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE: 'payment-service-3ds-pay-now-mobile',
  PAYMENTS_SUBSCRIPTIONS_ENABLED: 'payments-subscriptions-enabled',
  PERFORMANCE_REPORTING: 'mobile-performance-reporting',
  PURCHASES_SCREEN_SNOOZE: 'mobile-purchases-screen-snooze',
  RENEW_HEADER_RESET: 'mobile-renew-header-reset',
  RETAILER_PAGE_FILTER_PILLS: 'retailer-page-filter-pills',
  RETAILER_RECOMMENDATIONS: 'mobile-retailer-recommendations',
  REWARDS_TEST: 'lower-rewards-percentage',
  REWARDS_TOGGLE_ENABLED: 'rewards-toggle-enabled',
  SEARCH_RECOMMENDATIONS: 'mobile-search-recommendations',
  SEPARATE_LINKED_CARDS_SCREEN: 'mobile-separate-linked-cards-screen',
  SHOP_AGAIN_NO_COMPANY_NAME: 'shop-again-no-company-name',
  SHOW_CATEGORY_TENANCY_RETAILERS: 'category-tenancy-retailers-enabled',
  SHOW_REFERRAL: 'show-referral',
  SHOW_REFERRAL_FRIENDS: 'show-referral-friends',
  SHOW_RETAILER_CATEGORIES: 'show-retailer-categories',
  SHOW_WALLET_PAY_IN_PAYMENTS_SCREEN: 'mobile-ui-show-wallet-pay-in-payments-screen',
  SNOOZE_ENABLED: 'snooze-enabled',
  SNOOZE_UNLOCKED_ENABLED: 'snooze-unlocked-enabled',
  SNOOZE_WITHOUT_FEE_ALLOWED: 'snooze-without-fee-allowed',
  STOREFRONT_FILTER_PILLS: 'storefront-filter-pills',
  STOREFRONT_RETAILER_FILTER: 'mobile-storefront-retailer-filter',
  STOREFRONT_SEARCH_ROTATING_PLACEHOLDERS: 'storefront-search-rotating-placeholders',
  THREE_DS_ENABLED: 'three-ds-enabled',
  THREE_DS_PAY_NOW_ENABLED: 'three-ds-pay-now-enabled-mobile',
  UPCOMING_SCREEN_PAY_NOW: 'upcoming-screen-pay-now',
  UPCOMING_SCREEN_PAY_NOW_V2: 'upcoming-screen-pay-now-v2',
  VOUCHERS: 'mobile-vouchers',
  WEBVIEW_3DS_RELOAD: 'mobile-3ds-webview-reload',
  VARBO_EXPRESS_ENABLED: 'varbo-express',
  VARBO_EXPRESS_ONBOARDING: 'varbo-express-onboarding',
} as const;
export type BooleanFlag = (typeof BooleanFlag)[keyof typeof BooleanFlag];

export const NumericFlag = {
  /** Milliseconds that the global loading overlay may stay up before that is logged. */
  MOBILE_LOADING_OVERLAY_WARN_TIMEOUT: 'mobile-loading-overlay-warn-timeout',
} as const;
export type NumericFlag = (typeof NumericFlag)[keyof typeof NumericFlag];

export const StringFlag = {} as const;
export type StringFlag = (typeof StringFlag)[keyof typeof StringFlag];

export type FlagKey = BooleanFlag | NumericFlag | StringFlag;

export const isBooleanFlag = (key: string): key is BooleanFlag => isValueOf(BooleanFlag, key);
export const isNumericFlag = (key: string): key is NumericFlag => isValueOf(NumericFlag, key);
export const isStringFlag = (key: string): key is StringFlag => isValueOf(StringFlag, key);

function isValueOf(table: Record<string, string>, key: string): boolean {
  return Object.values(table).includes(key);
}
