import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { latest } from '@/shared/store/operations';
import { postOpenBankingViewed } from '@/state/news';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export function* watchNewsSagas() {
  yield* latest(postOpenBankingViewed, handlePostOpenBankingViewed);
}

const handlePostOpenBankingViewed = attempt(postOpenBankingViewed, function* () {
  yield* bodyOf(client.put(API_URI.OPEN_BANKING.VIEWED));
  yield* put(postOpenBankingViewed.success());
});
