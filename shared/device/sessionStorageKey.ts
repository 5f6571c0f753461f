/** The names of what the session stores on the device. */
export const StorageKey = {
  // Secure store
  USER_EMAIL: 'USER_EMAIL',
  /** Never written: earlier builds kept a password here, which sign-in and sign-out delete. */
  USER_PASSWORD: 'USER_PASSWORD',
  REFRESH_TOKEN: 'REFRESH_TOKEN',

  // Secure store, one entry for each customer
  DEVICE_TOKEN: 'DEVICE_TOKEN',
  DEVICE_GUID: 'DEVICE_GUID',
  PASSCODE: 'PASSCODE',
  FIRST_NAME: 'FIRST_NAME',

  // Key-value store
  /** Never written: the access token stays in memory. Sign-out removes what an earlier build left. */
  ACCESS_TOKEN: 'ACCESS_TOKEN',
  BIOMETRICS_SUGGESTED: 'BIOMETRICS_SUGGESTED',
  BIOMETRICS_LOGIN_ENABLED: 'BIOMETRICS_LOGIN_ENABLED',
  BIOMETRICS_SHOW_CARD_ENABLED: 'BIOMETRICS_SHOW_CARD_ENABLED',
  BIOMETRICS_CONFIRM_ENABLED: 'BIOMETRICS_CONFIRM_ENABLED',
  APPSFLYER_ID: 'APPSFLYER_ID',
  ADVERTISING_ID: 'ADVERTISING_ID',
  INTERCOM_TOKEN: 'INTERCOM_TOKEN',
  INVITE_CODE: 'INVITE_CODE',
} as const;
export type StorageKey = (typeof StorageKey)[keyof typeof StorageKey];
