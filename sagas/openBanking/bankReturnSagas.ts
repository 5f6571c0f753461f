import type { Task } from '@redux-saga/core';
import { call, cancel, fork, put, take } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import { attempt, silently } from '../attempt';
import { isAccepted, noteAccepted } from './acceptedConsents';
import { connectBank } from './connectBank';

/**
 * The back end takes each consent only once, but a bank can send the customer back twice with the same one. While a
 * consent is being sent, the same one is ignored. Another consent replaces it.
 */
export function* watchBankReturns() {
  yield* fork(function* () {
    let former: { task: Task; consentToken?: string } | undefined;
    while (true) {
      const { payload } = yield* take(postOpenBankingCallback.start);
      const { consentToken } = payload;
      if (former?.task.isRunning() && former.consentToken === consentToken) continue;
      if (former) yield* cancel(former.task);
      former = { task: yield* fork(handlePostOpenBankingCallback, payload), consentToken };
    }
  });
}

/** A failure has a screen of its own, so there is no toast. */
const handlePostOpenBankingCallback = attempt(
  postOpenBankingCallback,
  function* (payload) {
    const { consentToken } = payload;
    if (!(yield* call(isAccepted, consentToken))) {
      yield* connectBank(() => client.post(API_URI.OPEN_BANKING.CALLBACK, payload));
      yield* call(noteAccepted, consentToken);
    }
    yield* put(postOpenBankingCallback.success());
    yield* put(fetchCustomerDetails.start());
  },
  silently,
);
