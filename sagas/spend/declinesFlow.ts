import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { latest } from '@/shared/store/operations';
import { fetchDeclines } from '@/state/spend/purchasesList/actions';
import type { DeclinedPurchase } from '@/state/spend/purchasesList/types';
import { attempt, silently } from '../attempt';
import { listOf } from '../bodyOf';

export function* declinesFlow() {
  yield* latest(fetchDeclines, handleFetchDeclines);
}

const handleFetchDeclines = attempt(
  fetchDeclines,
  function* () {
    const declines = yield* listOf(client.get<DeclinedPurchase[]>(API_URI.SPEND.FETCH_DECLINES));
    // Without a text for its date, a single decline would break the whole list of purchases.
    const dated = declines.map((decline) => ({ ...decline, purchaseDate: decline.purchaseDate ?? '' }));
    yield* put(fetchDeclines.success(dated));
  },
  silently,
);
