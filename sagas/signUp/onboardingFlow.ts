import { put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { fillPath } from '@/api/fillPath';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { logConversion } from '@/services/logConversion';
import { ddWarn } from '@/services/logging';
import { saveDeviceTokenInfo } from '@/session/secureEntries';
import { COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY } from '@/shared/domain/country';
import { carryOut, latest } from '@/shared/store/operations';
import { storedCountrySelector } from '@/state/app/selectors';
import { completeAuthDetails } from '@/state/auth/actions';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { beforeOnboarding, fetchOnboardingAgreements, setSignInToken } from '@/state/signUp/actions';
import { signUpCustomerIdSelector } from '@/state/signUp/selectors';
import { fetchAgreement, fetchRequiredSignatures } from '@/state/spend/agreements/actions';
import { attempt } from '../attempt';
import { applySignUpToken, endedWith, postStep, type SignUpToken } from './signUpSteps';

const SIGN_IN_TOKEN = /[a-z\d]{8}(-[a-z\d]{4}){3}-[a-z\d]{12}/i;

interface SignInAnswer extends SignUpToken {
  customer: { emailId?: string };
  deviceToken?: string;
  deviceGuid?: string;
}

export function* onboardingFlow() {
  yield* latest(beforeOnboarding, handleBeforeOnboarding);
  yield* latest(fetchOnboardingAgreements, handleFetchOnboardingAgreements);
}

/** Finds out whether the new customer has an agreement to sign, and starts to download it. */
function* handleFetchOnboardingAgreements() {
  const { result } = yield* carryOut(fetchRequiredSignatures);
  if (!result) {
    yield* put(fetchOnboardingAgreements.error(endedWith('The agreements to sign are not known')));
    return;
  }
  const [agreement] = result.agreements;
  if (agreement) {
    const { agreementType, url } = agreement;
    yield* put(fetchAgreement.start({ agreementType, url }));
  }
  yield* put(fetchOnboardingAgreements.success({ agreementRequired: Boolean(agreement) }));
}

/** The account is complete: the customer is signed in for good, on a device that is trusted from now on. */
const handleBeforeOnboarding = attempt(beforeOnboarding, function* () {
  const token = yield* completeOnboarding();
  yield* put(setSignInToken(token));
  const session = yield* postStep<SignInAnswer>(
    fillPath(API_URI.REGISTRATION.VERIFY_TOKEN_AND_AUTH, { token }),
    {},
  );
  const { customer, deviceToken, deviceGuid } = session;
  if (customer.emailId && deviceToken && deviceGuid) {
    yield* saveDeviceTokenInfo(customer.emailId, deviceToken, deviceGuid);
  }
  yield* applySignUpToken(session);
  yield* put(fetchCustomerSpend.start());
  yield* put(fetchCustomerPlan.start());
  yield* put(beforeOnboarding.success());
  yield* put(completeAuthDetails.start({ keepRouter: true, needsPasscode: false }));

  const country = yield* select(storedCountrySelector);
  const currency = country && COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY[country];
  const report = (failure: object) =>
    ddWarn('AppsFlyer: Failed during logEvent', { ...failure, event: 'app_sign_up_complete' });
  logConversion('production_app_sign_up_complete', report, currency);
});

/** Gives the token to sign in with, which is a part of the answer's `redirectUrl`. */
function* completeOnboarding() {
  const customerId = yield* select(signUpCustomerIdSelector);
  const path = fillPath(API_URI.REGISTRATION.COMPLETE_ONBOARDING, { customerId });
  const { redirectUrl } = yield* postStep<{ redirectUrl: string }>(path, {});
  const [token] = SIGN_IN_TOKEN.exec(redirectUrl) ?? [];
  if (!token) throw new Error(callConfig.formatMessage(commonMessages.genericErrorMessage));
  return token;
}
