import { watchCardSagas } from '@/sagas/card/cardSagas';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchIdvSagas } from '@/sagas/idv/idvSagas';
import { watchNewsSagas } from '@/sagas/news/newsSagas';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { watchSignUpSagas } from '@/sagas/signUp/signUpSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { sideBySide } from './sideBySide';

/** The operations that customers ask of the back end. The first screen needs none, so they are loaded after it. */
export const operationSagas = sideBySide([
  watchRetailerSagas,
  watchCardSagas,
  watchCustomerSagas,
  watchSettingsSagas,
  watchOpenBankingSagas,
  watchIdvSagas,
  watchNewsSagas,
  watchSignUpSagas,
  watchSpendSagas,
]);
