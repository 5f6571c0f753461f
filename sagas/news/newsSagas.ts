import { put } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { latest } from '@/shared/store/operations';
import { postOpenBankingViewed } from '@/state/news';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* watchNewsSagas() {
  yield* latest(postOpenBankingViewed, handlePostOpenBankingViewed);
}

const handlePostOpenBankingViewed = attempt(postOpenBankingViewed, function* () {
  yield* bodyOf(client.put('/customer-api/open_banking/viewed'));
  yield* put(postOpenBankingViewed.success());
});
