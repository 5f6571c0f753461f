import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { latest } from '@/shared/store/operations';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import type { AnnualStatement } from '@/state/spend/statements/types';
import { attempt, silently } from '../attempt';
import { listOf } from '../bodyOf';

export function* annualStatementFlow() {
  yield* latest(fetchAnnualStatements, handleFetchAnnualStatements);
}

const handleFetchAnnualStatements = attempt(
  fetchAnnualStatements,
  function* () {
    const statements = yield* listOf(client.get<AnnualStatement[]>(API_URI.PURCHASES.ANNUAL_STATEMENT));
    yield* put(fetchAnnualStatements.success(statements));
  },
  silently,
);
