import { call, put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { fillPath } from '@/api/fillPath';
import { TIME_LIMIT } from '@/api/timeLimit';
import { onesignalIdentify } from '@/services/pushIdentity';
import { RouteNames } from '@/shared/navigation/routeNames';
import { showOutcome } from '@/shared/navigation/showOutcome';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerSpend } from '@/state/customer/actions';
import {
  beforeOnboarding,
  completeSignUp,
  fetchOnboardingAgreements,
  setRegistrationToken,
  setVerifyToken,
} from '@/state/signUp/actions';
import type { ApplicationResponse } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { applySignUpToken, endedWith, postStep, type SignUpToken } from './signUpSteps';

const { VERIFY_TOKEN, SUBMIT_CUSTOMER } = API_URI.REGISTRATION;

/** Longer than for the other steps, because the back end decides about the credit before it answers. */
const DECISION_TIME_LIMIT = { ...TIME_LIMIT, timeout: 60_000 };

/** The last screen if credit isn't granted, by what `redirectUrl` contains. Any other URL means that it is granted. */
const LAST_SCREENS = [
  { page: '/blocked_registration', screen: RouteNames.INELIGIBLE },
  { page: '/ineligible', screen: RouteNames.INELIGIBLE },
  { page: '/accepted', screen: RouteNames.ACCEPTED },
];

/** Applies for credit. If it is granted, the customer is signed in, and then has an agreement to sign or is done. */
export const handleCompleteSignUp = attempt(completeSignUp, function* (registration) {
  yield* call(onesignalIdentify, { response: registration });
  const application = yield* apply(registration.accessToken);
  const end = LAST_SCREENS.find(({ page }) => application.redirectUrl?.includes(page));
  if (end) {
    showOutcome(end.screen);
    const ending = endedWith('The application was not granted');
    yield* put(completeSignUp.error({ ...ending, additionalData: { isDecided: true } }));
    return;
  }

  yield* applySignUpToken(yield* verify<SignUpToken>(application.token));
  const { result: agreements } = yield* carryOut(fetchOnboardingAgreements);
  if (!agreements) {
    yield* put(completeSignUp.error(endedWith('The agreements could not be fetched')));
    return;
  }
  // The next screen says what the customer may spend, so that is requested before it opens.
  yield* put(agreements.agreementRequired ? fetchCustomerSpend.start() : beforeOnboarding.start());
  yield* put(completeSignUp.success(application));
});

function* apply(registrationToken: string) {
  yield* put(setRegistrationToken(registrationToken));
  const { accessToken: token } = yield* verify<{ accessToken: string }>(registrationToken);
  yield* put(setVerifyToken(token));
  return yield* postStep<ApplicationResponse>(fillPath(SUBMIT_CUSTOMER, { token }), {}, DECISION_TIME_LIMIT);
}

function* verify<T>(token: string) {
  return yield* postStep<T>(fillPath(VERIFY_TOKEN, { token }));
}
