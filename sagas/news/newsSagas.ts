import { put, takeLatest } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { safely } from '@/shared/store/safely';
import { postOpenBankingViewed } from '@/state/news/actions';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* watchNewsSagas() {
  yield* takeLatest(postOpenBankingViewed.start, safely(handlePostOpenBankingViewed));
}

const handlePostOpenBankingViewed = attempt(postOpenBankingViewed, function* () {
  yield* bodyOf(client.put('/customer-api/open_banking/viewed'));
  yield* put(postOpenBankingViewed.success());
});
