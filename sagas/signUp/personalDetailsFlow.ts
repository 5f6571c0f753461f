import { call, put, select, spawn } from 'typed-redux-saga';
import { type Envelope, reasonIn } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { authClient } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { formatWaitlistId, mixpanelAlias } from '@/services/analytics';
import { latest, leading } from '@/shared/store/operations';
import { accountCountrySelector } from '@/state/app/selectors';
import { completeSignUp, sendPersonalDetails, sendSocialSecurityNumber } from '@/state/signUp/actions';
import { signUpPersonalDetailsSelector, signUpSocureUUIDSelector } from '@/state/signUp/selectors';
import { NATIONAL_ID, type RegisterResponse } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { isUnclear, REFUSED_FIELD, submitToVault } from '../submitToVault';
import { handleCompleteSignUp } from './completeSignUp';
import { messages } from './messages';
import { endedWith } from './signUpSteps';

const { REGISTER } = API_URI.REGISTRATION;
const REGISTERED = 200;

export function* personalDetailsFlow() {
  yield* leading(sendPersonalDetails, handleSendPersonalDetails);
  yield* leading(sendSocialSecurityNumber, handleSendSocialSecurityNumber);
  yield* latest(completeSignUp, handleCompleteSignUp);
}

const handleSendPersonalDetails = attempt(sendPersonalDetails, function* (payload) {
  const answer = yield* call(() =>
    authClient.post<Envelope<RegisterResponse>>(REGISTER, payload, TIME_LIMIT),
  );
  yield* applyWith(answer.data.data);
  yield* put(sendPersonalDetails.success());
});

const handleSendSocialSecurityNumber = attempt(sendSocialSecurityNumber, function* () {
  const details = yield* select(signUpPersonalDetailsSelector);
  const sessionId = yield* select(signUpSocureUUIDSelector);
  const record = { ...details, sessionId };
  const answer = yield* submitToVault({ path: REGISTER, record, fields: [NATIONAL_ID] });

  if (answer?.status === REGISTERED) {
    yield* applyWith(answer.data as RegisterResponse);
    yield* put(sendSocialSecurityNumber.success());
    return;
  }
  if (answer?.status === REFUSED_FIELD) {
    const additionalData = { isRefused: true };
    yield* put(sendSocialSecurityNumber.error({ ...endedWith('The number is not valid'), additionalData }));
    return;
  }
  const told = reasonIn(answer, isUnclear(answer?.status));
  const message = told ?? callConfig.formatMessage(messages.somethingWentWrong);
  const cause = told ? undefined : `Status ${answer?.status}`;
  yield* put(sendSocialSecurityNumber.error({ message, cause }));
});

/** Starts the application for credit before the next screen opens, since that screen waits for its outcome. */
function* applyWith(registration: RegisterResponse) {
  const country = yield* select(accountCountrySelector);
  yield* put(completeSignUp.start(registration));
  const { formattedCustomerId, customer } = registration;
  if (formattedCustomerId && customer?.customerWaitId) {
    const waitlistId = formatWaitlistId(customer.customerWaitId);
    yield* spawn(mixpanelAlias, formattedCustomerId, waitlistId, country);
  }
}
