import type { AxiosResponse } from 'axios';
import { select } from 'typed-redux-saga';
import type { RootState } from '@/state/rootState';
import { bodyOf } from '../bodyOf';
import { isUndecided } from '../isUndecided';
import { refetch } from './refetch';

/** Hands over what the bank gave. If the answer gets lost, one more account tells that it has arrived. */
export function* connectBank(request: Promise<AxiosResponse>) {
  const before = yield* select(countAccounts);
  try {
    yield* bodyOf(request);
  } catch (failure) {
    if (!isUndecided(failure)) throw failure;
    const isFetched = yield* refetch();
    if (!isFetched || (yield* select(countAccounts)) <= before) throw failure;
  }
}

/** Before the first fetch only a customer without any has a number that is known. */
function countAccounts({ customer, openBanking }: RootState) {
  const unknown = customer.customerDetails?.openBankingConnected === false ? 0 : Number.POSITIVE_INFINITY;
  return openBanking.connectedAccounts?.active.length ?? unknown;
}
