/** The names under which the app stores things on the device. The redux store saves its own state apart from these. */
export const StorageKey = {
  // Secure store: `session/secureEntries.ts` says how long each stays.
  USER_EMAIL: 'USER_EMAIL',
  USER_PASSWORD: 'USER_PASSWORD',
  REFRESH_TOKEN: 'REFRESH_TOKEN',
  LAUNCH_LINK: 'initialURL',
  DEVICE_TOKEN: 'DEVICE_TOKEN',
  DEVICE_GUID: 'DEVICE_GUID',
  PASSCODE: 'PASSCODE',
  PASSCODE_MISSES: 'PASSCODE_MISSES',
  FIRST_NAME: 'FIRST_NAME',
  UNSETTLED_PAYMENTS: 'UNSETTLED_PAYMENTS',

  // Key-value store
  /** Never written: the access token stays in memory. An earlier build may have left one. */
  ACCESS_TOKEN: 'ACCESS_TOKEN',
  BIOMETRICS_SUGGESTED: 'BIOMETRICS_SUGGESTED',
  BIOMETRICS_LOGIN_ENABLED: 'BIOMETRICS_LOGIN_ENABLED',
  BIOMETRICS_SHOW_CARD_ENABLED: 'BIOMETRICS_SHOW_CARD_ENABLED',
  BIOMETRICS_CONFIRM_ENABLED: 'BIOMETRICS_CONFIRM_ENABLED',
  APPSFLYER_ID: 'APPSFLYER_ID',
  ADVERTISING_ID: 'ADVERTISING_ID',
  /** The device's push token. */
  INTERCOM_TOKEN: 'INTERCOM_TOKEN',
  INVITE_CODE: 'INVITE_CODE',
  RECENTLY_SEARCHED_RETAILERS: 'RECENTLY_SEARCHED_RETAILERS',
  SEEN_TOOL_TIPS: 'seenToolTips',
  LAST_NOTIFICATION: 'lastNotificationId',
  /** Each accepted consent to a bank account has an entry of its own: this name, followed by the consent's digest. */
  ACCEPTED_CONSENT: 'acceptedConsent',

  /**
   * The customer's signed id for the push service, in the secure store or the key-value store. It outlasts a sign-out,
   * until the service has forgotten the customer.
   */
  ONESIGNAL_SIGNED_CUSTOMER_ID: 'ONESIGNAL_SIGNED_CUSTOMER_ID',
} as const;
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey];
