import { all } from 'typed-redux-saga';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';

/** Looks up what has become of the bank accounts, and tells whether that is known now. */
export function* refetch() {
  const { accounts } = yield* all({
    accounts: carryOut(fetchOpenBankingConnectedAccounts),
    customer: carryOut(fetchCustomerDetails),
  });
  return accounts.isDone;
}
