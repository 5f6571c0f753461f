import type { RegistrationCode } from '../../shared/domain/registrationCode.ts';

/** How far a registration has come. */
export const Stage = {
  DONE: 0,
  ON_WAITLIST: 1,
  WELCOME: 2,
  PHONE: 3,
  PERSONAL_DETAILS: 4,
  CARD: 5,
  BLOCKED: 6,
  INTRODUCTION: 7,
  NOT_ELIGIBLE: 8,
  IN_REVIEW: 9,
  EMAIL_VERIFICATION: 10,
  SIGNATURE: 11,
} as const satisfies Record<string, RegistrationCode>;
export type Stage = RegistrationCode;
