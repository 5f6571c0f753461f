/** How far the back end says a registration has come. */
export const RegistrationCode = {
  /** Finished: the customer may enter the app. */
  DASHBOARD: 0,
  WAITLIST_WELCOME: 1,
  WELCOME: 2,
  PHONE: 3,
  PERSONAL_DETAIL: 4,
  CARD_DETAIL: 5,
  BLOCKED: 6,
  INTRODUCTION: 7,
  NOT_ELIGIBLE: 8,
  REVIEW: 9,
  EMAIL_VERIFICATION: 10,
  REQUIRES_SIGNATURE: 11,
} as const;
export type RegistrationCode = (typeof RegistrationCode)[keyof typeof RegistrationCode];
