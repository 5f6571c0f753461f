import { Platform } from 'react-native';
import { put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client, vgsClient } from '@/api/clients';
import { settings } from '@/shared/config/settings';
import { latest, leading } from '@/shared/store/operations';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  fetchOpenBankingConnectedAccounts,
  fetchOpenBankingLinkToken,
  postOpenBankingReconfirmation,
  postOpenBankingToken,
  putOpenBankingRevokeConsent,
} from '@/state/openBanking/actions';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { watchBankReturns } from './bankReturnSagas';
import { connectBank } from './connectBank';
import { handlePostOpenBankingReconfirmation, handlePutOpenBankingRevokeConsent } from './consentSagas';
import { type BankAccountAnswer, toConnectedAccounts } from './toConnectedAccounts';

const { OPEN_BANKING } = API_URI;
const ANDROID_PACKAGE_NAME = 'com.payvarbo.app';

export function* watchOpenBankingSagas() {
  yield* latest(fetchOpenBankingConnectedAccounts, handleFetchOpenBankingConnectedAccounts);
  yield* leading(postOpenBankingReconfirmation, handlePostOpenBankingReconfirmation);
  yield* leading(putOpenBankingRevokeConsent, handlePutOpenBankingRevokeConsent);
  yield* latest(fetchOpenBankingLinkToken, handleFetchOpenBankingLinkToken);
  yield* latest(postOpenBankingToken, handlePostOpenBankingToken);
  yield* watchBankReturns();
}

/** The answer contains account numbers, so the request goes through the card-data vault. */
const handleFetchOpenBankingConnectedAccounts = attempt(fetchOpenBankingConnectedAccounts, function* () {
  const { accounts = [] } = yield* bodyOf(
    vgsClient.get<{ accounts?: BankAccountAnswer[] }>(OPEN_BANKING.FETCH_CONNECTED_ACCOUNTS),
  );
  const connectedAccounts = toConnectedAccounts(accounts);
  yield* put(fetchOpenBankingConnectedAccounts.success({ connectedAccounts }));
});

/** The request says how the bank's own app gets back to this one. */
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
  yield* connectBank(() => client.post(OPEN_BANKING.TOKEN, { token }));
  yield* put(postOpenBankingToken.success());
  yield* put(fetchCustomerDetails.start());
});
