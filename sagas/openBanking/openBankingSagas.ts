import { Platform } from 'react-native';
import { call, put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client, vgsClient } from '@/api/clients';
import { settings } from '@/app/config/settings';
import { openLink } from '@/shared/device/openLink';
import { latest } from '@/shared/store/operations';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  fetchOpenBankingConnectedAccounts,
  fetchOpenBankingLinkToken,
  postOpenBankingCallback,
  postOpenBankingReconfirmation,
  postOpenBankingToken,
  putOpenBankingRevokeConsent,
} from '@/state/openBanking/actions';
import type { OpenBankingDeleteConsentStatus } from '@/state/openBanking/types';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { type BankAccountAnswer, toConnectedAccounts } from './toConnectedAccounts';

const { OPEN_BANKING } = API_URI;
const ANDROID_PACKAGE_NAME = 'com.payvarbo.app';

export function* watchOpenBankingSagas() {
  yield* latest(fetchOpenBankingConnectedAccounts, handleFetchOpenBankingConnectedAccounts);
  yield* latest(postOpenBankingReconfirmation, handlePostOpenBankingReconfirmation);
  yield* latest(putOpenBankingRevokeConsent, handlePutOpenBankingRevokeConsent);
  yield* latest(fetchOpenBankingLinkToken, handleFetchOpenBankingLinkToken);
  yield* latest(postOpenBankingToken, handlePostOpenBankingToken);
  yield* latest(postOpenBankingCallback, handlePostOpenBankingCallback);
}

/** Account numbers travel through the card-data vault. */
const handleFetchOpenBankingConnectedAccounts = attempt(fetchOpenBankingConnectedAccounts, function* () {
  const { accounts } = yield* bodyOf(
    vgsClient.get<{ accounts: BankAccountAnswer[] }>(OPEN_BANKING.FETCH_CONNECTED_ACCOUNTS),
  );
  const connectedAccounts = toConnectedAccounts(accounts);
  yield* put(fetchOpenBankingConnectedAccounts.success({ connectedAccounts }));
});

/** Some banks want to ask the customer themselves. */
const handlePostOpenBankingReconfirmation = attempt(postOpenBankingReconfirmation, function* ({ consentId }) {
  const { authorisationUrl, expirationDays } = yield* bodyOf(
    client.post<{ authorisationUrl?: string; expirationDays?: number }>(OPEN_BANKING.RECONFIRMATION, {
      consentId,
    }),
  );
  yield* call(openLink, authorisationUrl);
  yield* put(postOpenBankingReconfirmation.success({ consentId, expirationDays }));
});

const handlePutOpenBankingRevokeConsent = attempt(putOpenBankingRevokeConsent, function* ({ consentId }) {
  const { deleteConsentStatus } = yield* bodyOf(
    client.put<{ deleteConsentStatus?: OpenBankingDeleteConsentStatus }>(OPEN_BANKING.REVOKE_CONSENT, {
      consentId,
    }),
  );
  yield* put(putOpenBankingRevokeConsent.success({ consentId, deleteConsentStatus }));
});

/** The bank's own app has to find the way back into this one. */
const handleFetchOpenBankingLinkToken = attempt(fetchOpenBankingLinkToken, function* () {
  const wayBack =
    Platform.OS === 'android'
      ? { androidPackageName: ANDROID_PACKAGE_NAME }
      : { redirectUri: settings.app.OPEN_BANKING_REDIRECT_URI };
  const { data } = yield* bodyOf(
    client.post<Envelope<{ openBankingLinkToken: string }>>(OPEN_BANKING.LINK, wayBack),
  );
  yield* put(fetchOpenBankingLinkToken.success(data.openBankingLinkToken));
});

const handlePostOpenBankingToken = attempt(postOpenBankingToken, function* ({ token }) {
  yield* bodyOf(client.post(OPEN_BANKING.TOKEN, { token }));
  yield* put(postOpenBankingToken.success());
  yield* put(fetchCustomerDetails.start());
});

/** A failure has a screen of its own. */
const handlePostOpenBankingCallback = attempt(
  postOpenBankingCallback,
  function* (payload) {
    yield* bodyOf(client.post(OPEN_BANKING.CALLBACK, payload));
    yield* put(postOpenBankingCallback.success());
  },
  silently,
);
