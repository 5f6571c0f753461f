import type { UnknownAction } from '@reduxjs/toolkit';
import { loadingReducer, type RequestMap, requestReducer } from '@/shared/store/requestState';
import { clearAppStorage } from '@/state/app/actions';
import { appReducer } from '@/state/app/reducer';
import { authReducer } from '@/state/auth/reducer';
import { cardReducer } from '@/state/card/reducer';
import { customerReducer } from '@/state/customer/reducer';
import { flagsReducer } from '@/state/flags/reducer';
import { globalLoaderReducer } from '@/state/globalLoader/reducer';
import { idvReducer } from '@/state/idv/reducer';
import { initReducer } from '@/state/init/reducer';
import { mockReducer } from '@/state/mock/reducer';
import { newsReducer } from '@/state/news/reducer';
import { notificationReducer } from '@/state/notification/reducer';
import { openBankingReducer } from '@/state/openBanking/reducer';
import { retailerReducer } from '@/state/retailer/reducer';
import { settingsReducer } from '@/state/settings/reducer';
import { signUpReducer } from '@/state/signUp/reducer';
import { spendPersistReducer } from '@/state/spend/persistReducer';
import { spendReducer } from '@/state/spend/reducer';
import { viewedReducer } from '@/state/viewed/reducer';

/** What an operation ended with may hold something of the customer. */
const requestReducerOfCustomer = (state: RequestMap | undefined, action: UnknownAction) =>
  requestReducer(clearAppStorage.match(action) ? {} : state, action);

export const sliceReducers = {
  loading: loadingReducer,
  request: requestReducerOfCustomer,
  retailer: retailerReducer,
  globalLoader: globalLoaderReducer,
  card: cardReducer,
  customer: customerReducer,
  auth: authReducer,
  settings: settingsReducer,
  openBanking: openBankingReducer,
  idv: idvReducer,
  news: newsReducer,
  flags: flagsReducer,
  signUp: signUpReducer,
  app: appReducer,
  init: initReducer,
  spend: spendReducer,
  spendPersist: spendPersistReducer,
  viewed: viewedReducer,
  mock: mockReducer,
  notification: notificationReducer,
};
