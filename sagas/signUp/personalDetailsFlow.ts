import { call, put, select, spawn } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { authClient } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { formatWaitlistId, mixpanelAlias } from '@/app/services/analytics';
import { latest } from '@/shared/store/operations';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { completeSignUp, sendPersonalDetails } from '@/state/signUp/actions';
import type { RegisterResponse } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { handleCompleteSignUp } from './completeSignUp';

export function* personalDetailsFlow() {
  yield* latest(sendPersonalDetails, handleSendPersonalDetails);
  yield* latest(completeSignUp, handleCompleteSignUp);
}

/** The application for credit is on its way before the screen goes on to wait for it. */
const handleSendPersonalDetails = attempt(sendPersonalDetails, function* (payload) {
  const country = yield* select(appSafeCountrySelector);
  const answer = yield* call(() =>
    authClient.post<Envelope<RegisterResponse>>(API_URI.REGISTRATION.REGISTER, payload, TIME_LIMIT),
  );
  const registration = answer.data.data;
  yield* put(completeSignUp.start(registration));
  yield* put(sendPersonalDetails.success());
  const { formattedCustomerId, customer } = registration;
  if (formattedCustomerId && customer?.customerWaitId) {
    const waitlistId = formatWaitlistId(customer.customerWaitId);
    yield* spawn(mixpanelAlias, formattedCustomerId, waitlistId, country);
  }
});
