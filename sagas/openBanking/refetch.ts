import { all } from 'typed-redux-saga';
import { carryOut } from '@/shared/store/operations';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { fetchOpenBankingConnectedAccounts } from '@/state/openBanking/actions';

/** Fetches the bank accounts and the customer's details again. Tells whether the accounts could be fetched. */
export function* refetch() {
  const { accounts } = yield* all({
    accounts: carryOut(fetchOpenBankingConnectedAccounts),
    customer: carryOut(fetchCustomerDetails),
  });
  return accounts.isDone;
}
