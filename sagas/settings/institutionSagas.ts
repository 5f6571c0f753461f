import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fetchOpenBankingAccountAuthRequest, fetchOpenBankingInstitutions } from '@/state/settings/actions';
import type { OpenBankingAccountAuth, OpenBankingInstitutions } from '@/state/settings/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

const { FETCH_INSTITUTIONS, FETCH_ACCOUNT_AUTH } = API_URI.OPEN_BANKING;

export const handleFetchOpenBankingInstitutions = attempt(fetchOpenBankingInstitutions, function* () {
  const institutions = yield* bodyOf(client.get<OpenBankingInstitutions>(FETCH_INSTITUTIONS));
  yield* put(fetchOpenBankingInstitutions.success(institutions));
});

export const handleFetchOpenBankingAccountAuthRequest = attempt(
  fetchOpenBankingAccountAuthRequest,
  function* (institutionId) {
    const auth = yield* bodyOf(client.post<OpenBankingAccountAuth>(FETCH_ACCOUNT_AUTH, { institutionId }));
    yield* put(fetchOpenBankingAccountAuthRequest.success(auth));
  },
);
