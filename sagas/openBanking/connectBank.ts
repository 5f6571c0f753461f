import type { AxiosResponse } from 'axios';
import { select } from 'typed-redux-saga';
import { isUndecided } from '@/api/isUndecided';
import { carryOut } from '@/shared/store/operations';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';
import type { RootState } from '@/state/rootState';
import { bodyOf } from '../bodyOf';
import { refetch } from './refetch';

/** Sends the back end what the bank gave. If the answer gets lost, an additional account shows that it has worked. */
export function* connectBank(send: () => Promise<AxiosResponse>) {
  // If the bank's link has started the app, the accounts aren't known yet.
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

/** Undefined before the first fetch, unless the customer's details say that no bank is connected. */
function countAccounts({ customer, openBanking }: RootState) {
  const none = customer.customerDetails?.openBankingConnected === false ? 0 : undefined;
  return openBanking.connectedAccounts?.active.length ?? none;
}
