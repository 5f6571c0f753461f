import type { AxiosResponse } from 'axios';
import { select } from 'typed-redux-saga';
import { carryOut } from '@/shared/store/operations';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';
import type { RootState } from '@/state/rootState';
import { bodyOf } from '../bodyOf';
import { isUndecided } from '../isUndecided';
import { refetch } from './refetch';

/** Hands over what the bank gave. If the answer gets lost, one more account tells that it has arrived. */
export function* connectBank(send: () => Promise<AxiosResponse>) {
  // The bank may have started the app.
  if ((yield* select(countAccounts)) === undefined) yield* carryOut(fetchOpenBankingConnectedAccounts);
  const before = (yield* select(countAccounts)) ?? Number.POSITIVE_INFINITY;
  try {
    yield* bodyOf(send());
  } catch (failure) {
    if (!isUndecided(failure)) throw failure;
    const isFetched = yield* refetch();
    if (!isFetched || ((yield* select(countAccounts)) ?? 0) <= before) throw failure;
  }
}

/** Before the first fetch only a customer without any has a number that is known. */
function countAccounts({ customer, openBanking }: RootState) {
  const none = customer.customerDetails?.openBankingConnected === false ? 0 : undefined;
  return openBanking.connectedAccounts?.active.length ?? none;
}
