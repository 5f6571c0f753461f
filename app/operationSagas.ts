import { all, spawn } from 'typed-redux-saga';
import { watchCardSagas } from '@/sagas/card/cardSagas';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchIdvSagas } from '@/sagas/idv/idvSagas';
import { watchNewsSagas } from '@/sagas/news/newsSagas';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { watchSignUpSagas } from '@/sagas/signUp/signUpSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';

const watchers = [
  watchRetailerSagas,
  watchCardSagas,
  watchCustomerSagas,
  watchOpenBankingSagas,
  watchIdvSagas,
  watchNewsSagas,
  watchSignUpSagas,
  watchSpendSagas,
];

/** What the back end does for a customer. */
export function* operationSagas() {
  yield* all(watchers.map((watcher) => spawn(watcher)));
}
