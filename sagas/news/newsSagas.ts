import { put, takeLatest } from 'typed-redux-saga';
import { ensureOk, toApiError } from '@/session/http/answers';
import { client } from '@/session/http/clients';
import { runSagaApi } from '@/session/http/runSagaApi';
import { safely } from '@/shared/domain/safely';
import { postOpenBankingViewed } from '@/state/news/actions';

export function* watchNewsSagas() {
  yield* takeLatest(postOpenBankingViewed.start, safely(handlePostOpenBankingViewed));
}

function* handlePostOpenBankingViewed() {
  try {
    ensureOk(yield* runSagaApi(client.put('/customer-api/open_banking/viewed')));
    yield* put(postOpenBankingViewed.success());
  } catch (error) {
    yield* put(postOpenBankingViewed.error(toApiError(error)));
  }
}
