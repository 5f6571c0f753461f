import { call, put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { TIME_LIMIT } from '@/api/timeLimit';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PlainRoute } from '@/shared/navigation/routeParams';
import { type Outcome, showOutcome } from '@/shared/navigation/showOutcome';
import {
  beforeOnboarding,
  fetchOnboardingAgreements,
  setContactData,
  setSignUpCustomerId,
} from '@/state/signUp/actions';
import type { SignUpResponse } from '@/state/signUp/types';
import { applyToken } from './sessionSteps';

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

export const hasScreen = (stage?: RegistrationCode): stage is RegistrationCode =>
  stage !== undefined && (stage in SCREEN_OF_STAGE || stage in OUTCOME_OF_STAGE);

/** Opens the screen where an unfinished registration goes on, or the one that says how it has ended. */
function toNextRegistrationStage(stage: RegistrationCode) {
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

/** Notes who applies, for the steps that follow. */
export function* noteApplicant({ customerId, contactData }: SignUpResponse) {
  yield* put(setSignUpCustomerId(customerId));
  yield* put(setContactData(contactData));
}

/** Continues an unfinished registration after a sign-in or a sign-up that asks for no code. */
export function* continueRegistration({ accessToken, expiresIn, registrationStageId }: SignUpResponse) {
  if (registrationStageId === RegistrationCode.REQUIRES_SIGNATURE) {
    const path = fillPath(API_URI.REGISTRATION.VERIFY_TOKEN, { token: accessToken });
    const answer = yield* call(() =>
      client.post<Envelope<{ accessToken: string }>>(path, undefined, TIME_LIMIT),
    );
    yield* applyToken(answer.data.data.accessToken, expiresIn);
  }
  yield* openStage(registrationStageId);
}

/** Opens the screen of a stage. If that screen waits for an operation, the operation is started first. */
export function* openStage(stage: RegistrationCode) {
  if (stage === RegistrationCode.INTRODUCTION) yield* put(beforeOnboarding.start());
  if (stage === RegistrationCode.REQUIRES_SIGNATURE) yield* put(fetchOnboardingAgreements.start());
  toNextRegistrationStage(stage);
}
