import type { Reducer } from '@reduxjs/toolkit';
import { loadingReducer, type RequestMap, requestReducer } from '@/shared/store/requestState';
import { clearAppStorage } from '@/state/app/actions';
import { appReducer } from '@/state/app/reducer';
import { authenticateRequest } from '@/state/auth/actions';
import { authReducer } from '@/state/auth/reducer';
import { cardReducer } from '@/state/card/reducer';
import { customerReducer } from '@/state/customer/reducer';
import { flagsReducer } from '@/state/flags/reducer';
import { globalLoaderReducer } from '@/state/globalLoader';
import { idvReducer } from '@/state/idv/reducer';
import { appInitialisation, initReducer } from '@/state/init';
import { mockReducer } from '@/state/mock/reducer';
import { newsReducer } from '@/state/news';
import { notificationReducer } from '@/state/notification';
import { openBankingReducer } from '@/state/openBanking/reducer';
import { retailerReducer } from '@/state/retailer/reducer';
import type { RootState } from '@/state/rootState';
import { settingsReducer } from '@/state/settings/reducer';
import { registerEmail } from '@/state/signUp/actions';
import { signUpReducer } from '@/state/signUp/reducer';
import { spendPersistReducer } from '@/state/spend/persistReducer';
import { spendReducer } from '@/state/spend/reducer';
import { viewedReducer } from '@/state/viewed/reducer';

/**
 * Forgets at each start of the app how earlier requests ended. Otherwise the customer's session would count as open
 * already, and unlocking the app would not let the customer in.
 */
const requestsOfThisStart: typeof requestReducer = (state = {}, action) =>
  requestReducer(appInitialisation.start.match(action) ? underWay(state) : state, action);

const underWay = (requests: RequestMap): RequestMap =>
  Object.fromEntries(Object.entries(requests).filter(([, { status }]) => status === 'REQUEST'));

const reducers = {
  loading: loadingReducer,
  request: requestsOfThisStart,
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

type Stays = { [Slice in keyof RootState]?: 'all' | (keyof RootState[Slice])[] };

/**
 * What stays when a customer signs out, or another one signs in. `forgetful` clears everything else, so that no slice
 * has to do it itself.
 */
const STAYS: Stays = {
  app: [
    'state',
    'env',
    'country',
    'locale',
    'splashScreenHidden',
    'appsFlyerInitialised',
    'intercomInitialised',
    'promoInfo',
    'performanceReporting',
  ],
  auth: ['activeRouter', 'isAppReady'],
  // Flags stay until new ones are fetched. Without them the outage page would close, though the outage isn't over.
  flags: 'all',
  init: 'all',
  // The sign-in of another customer clears the state while it is still under way, so its loaders have to stay.
  globalLoader: 'all',
  loading: [authenticateRequest.loadingKey, registerEmail.loadingKey],
  mock: 'all',
  settings: ['biometrics'],
  // What a device has shown once isn't shown again to its next customer.
  spendPersist: [
    'purchasesBannerDeleted',
    'instoreWelcomeShown',
    'varboExpressIntroductionShown',
    'snoozeUnlockedModalShown',
  ],
  viewed: 'all',
};

function forgetful<State extends object>(reducer: Reducer<State>, stays: readonly string[]): Reducer<State> {
  return (state, action) => {
    if (!state || !clearAppStorage.match(action)) return reducer(state, action);
    const kept = Object.entries(state).filter(([field]) => stays.includes(field));
    return { ...reducer(undefined, action), ...Object.fromEntries(kept) };
  };
}

export const sliceReducers = Object.fromEntries(
  Object.entries(reducers).map(([name, reducer]) => {
    const stays = STAYS[name as keyof RootState] ?? [];
    return [name, stays === 'all' ? reducer : forgetful(reducer as Reducer<object>, stays)];
  }),
) as typeof reducers;
