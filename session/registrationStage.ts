import { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PlainRoute } from '@/shared/navigation/routeParams';
import { type Outcome, showOutcome } from '@/shared/navigation/showOutcome';

const SCREEN_OF_STAGE: Partial<Record<RegistrationCode, PlainRoute>> = {
  [RegistrationCode.PHONE]: RouteNames.GET_STARTED,
  [RegistrationCode.PERSONAL_DETAIL]: RouteNames.PERSONAL_DETAILS,
  [RegistrationCode.INTRODUCTION]: RouteNames.ACCOUNT_SETUP,
  [RegistrationCode.REQUIRES_SIGNATURE]: RouteNames.CREDIT_SUCCESS,
};

const OUTCOME_OF_STAGE: Partial<Record<RegistrationCode, Outcome>> = {
  [RegistrationCode.WAITLIST_WELCOME]: RouteNames.WAITLIST,
  [RegistrationCode.WELCOME]: RouteNames.WAITLIST,
  [RegistrationCode.BLOCKED]: RouteNames.INELIGIBLE,
  [RegistrationCode.NOT_ELIGIBLE]: RouteNames.INELIGIBLE,
  [RegistrationCode.REVIEW]: RouteNames.ACCEPTED,
};

/** Opens the screen where an unfinished registration goes on, or that says how it has ended. */
export function toNextRegistrationStage(stage: RegistrationCode) {
  if (stage === RegistrationCode.DASHBOARD) return;
  const outcome = OUTCOME_OF_STAGE[stage];
  if (outcome) {
    showOutcome(outcome);
    return;
  }
  const screen = SCREEN_OF_STAGE[stage];
  if (!screen) throw new Error(`Unknown registration stage (${stage})`);
  navigate(screen);
}
