// From the package itself: what "redux-saga" only passes on is lost when unused code is dropped from a build.
import { eventChannel } from '@redux-saga/core';
import { AppState, type AppStateStatus } from 'react-native';
import { call, fork, put, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { safely } from '@/shared/store/safely';
import {
  fetchPromoInfo,
  identifyIntercomUser,
  initialiseAppsFlyer,
  initialiseAppsFlyerLink,
  initialiseIntercom,
  sendSocureData,
  setAppCountry,
  setAppEnv,
  setAppLocale,
  setAppState,
  updateAxiosClients,
} from '@/state/app/actions';
import { handleInitialiseAppsFlyer, handleSendSocureData, initAppsFlyerLink } from './attributionSagas';
import {
  handleFetchPromoInfo,
  handleSetAppCountry,
  handleSetAppEnv,
  handleSetAppLocale,
  handleUpdateAxiosClients,
} from './countrySagas';
import { identifyIntercom, initIntercom, initNotifications } from './liveChatSagas';
import { handleHideSplashScreen } from './splashSagas';

export function* watchAppSagas() {
  yield* fork(watchAppState);
  yield* fork(handleHideSplashScreen);
  yield* takeLeading(sendSocureData, safely(handleSendSocureData));
  // The newest choice wins: what an earlier one still does is given up.
  yield* takeLatest(setAppCountry, safely(handleSetAppCountry));
  yield* takeLatest(setAppLocale, safely(handleSetAppLocale));
  yield* takeLatest(setAppEnv, safely(handleSetAppEnv));
  yield* takeLatest(fetchPromoInfo.start, safely(handleFetchPromoInfo));
  yield* takeLatest(updateAxiosClients.start, safely(handleUpdateAxiosClients));
  yield* takeLatest(initialiseAppsFlyer, safely(handleInitialiseAppsFlyer));
  yield* takeLatest(initialiseAppsFlyerLink.start, safely(initAppsFlyerLink));
  yield* takeLatest(initialiseIntercom.start, safely(initIntercom));
  yield* takeLatest(initialiseIntercom.success, safely(identifyIntercom));
  yield* takeLatest(identifyIntercomUser.success, safely(initNotifications));
}

function* watchAppState() {
  const changes = yield* call(() =>
    eventChannel<AppStateStatus>((emit) => {
      const subscription = AppState.addEventListener('change', emit);
      return () => subscription.remove();
    }),
  );
  yield* takeEvery(changes, function* (state) {
    yield* put(setAppState(state));
  });
}
