import { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PlainRoute } from '@/shared/navigation/routeParams';

const SCREEN_OF_STAGE: Partial<Record<RegistrationCode, PlainRoute>> = {
  [RegistrationCode.WAITLIST_WELCOME]: RouteNames.WAITLIST,
  [RegistrationCode.WELCOME]: RouteNames.WAITLIST,
  [RegistrationCode.PHONE]: RouteNames.GET_STARTED,
  [RegistrationCode.PERSONAL_DETAIL]: RouteNames.PERSONAL_DETAILS,
  [RegistrationCode.BLOCKED]: RouteNames.INELIGIBLE,
  [RegistrationCode.INTRODUCTION]: RouteNames.ACCOUNT_SETUP,
  [RegistrationCode.NOT_ELIGIBLE]: RouteNames.INELIGIBLE,
  [RegistrationCode.REVIEW]: RouteNames.ACCEPTED,
  [RegistrationCode.REQUIRES_SIGNATURE]: RouteNames.CREDIT_SUCCESS,
};

/** Opens the screen where an unfinished registration goes on. */
export function toNextRegistrationStage(stage: RegistrationCode) {
  if (stage === RegistrationCode.DASHBOARD) return;
  const screen = SCREEN_OF_STAGE[stage];
  if (!screen) throw new Error(`Unknown registration stage (${stage})`);
  navigate(screen);
}
