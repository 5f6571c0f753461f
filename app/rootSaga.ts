import { all, spawn } from 'typed-redux-saga';
import { watchLinkSagas } from '@/navigation/links/linkSagas';
import { watchNotificationActionSagas } from '@/navigation/notifications/notificationActionSagas';
import { watchCardSagas } from '@/sagas/card/cardSagas';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchFlagsSagas } from '@/sagas/flags/flagsSagas';
import { watchIdvSagas } from '@/sagas/idv/idvSagas';
import { watchLoggerSagas } from '@/sagas/logger/loggerSagas';
import { watchNewsSagas } from '@/sagas/news/newsSagas';
import { watchOpenBankingSagas } from '@/sagas/openBanking/openBankingSagas';
import { watchRetailerSagas } from '@/sagas/retailer/retailerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { watchSignUpSagas } from '@/sagas/signUp/signUpSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { watchAuthSagas } from '@/session/authSagas';
import { watchAppSagas } from './startup/appSagas';
import { watchInitSagas } from './startup/initSagas';
import { watchInitSDKSagas } from './startup/initSDKSagas';

const watchers = [
  watchLoggerSagas,
  watchRetailerSagas,
  watchCardSagas,
  watchCustomerSagas,
  watchAuthSagas,
  watchSettingsSagas,
  watchOpenBankingSagas,
  watchIdvSagas,
  watchNewsSagas,
  watchSignUpSagas,
  watchFlagsSagas,
  watchLinkSagas,
  watchNotificationActionSagas,
  watchAppSagas,
  watchSpendSagas,
  watchInitSagas,
  watchInitSDKSagas,
];

/** The watchers stand side by side: none ends with another. */
export function* sagas() {
  yield* all(watchers.map((watcher) => spawn(watcher)));
}
