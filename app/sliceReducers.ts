import { loadingReducer, requestReducer } from '@/shared/domain/requestState';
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

export const sliceReducers = {
  loading: loadingReducer,
  request: requestReducer,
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
