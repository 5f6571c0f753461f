import { call, put, select, spawn, takeLatest } from 'typed-redux-saga';
import { formatWaitlistId, mixpanelAlias } from '@/app/services/analytics';
import type { Envelope } from '@/session/http/answers';
import { API_URI } from '@/session/http/apiUri';
import { authClient } from '@/session/http/clients';
import { TIME_LIMIT } from '@/session/http/timeLimit';
import { safely } from '@/shared/domain/safely';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { completeSignUp, sendPersonalDetails } from '@/state/signUp/actions';
import type { RegisterResponse } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { handleCompleteSignUp } from './completeSignUp';

export function* personalDetailsFlow() {
  yield* takeLatest(sendPersonalDetails.start, safely(handleSendPersonalDetails));
  yield* takeLatest(completeSignUp.start, safely(handleCompleteSignUp));
}

/** The application for credit is on its way before the screen goes on to wait for it. */
const handleSendPersonalDetails = attempt(
  sendPersonalDetails,
  function* ({ payload }: ReturnType<typeof sendPersonalDetails.start>) {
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
  },
);
