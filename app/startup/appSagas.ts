// Not from "redux-saga", which only exports it again: that export is lost when a build drops unused code.
import { eventChannel } from '@redux-saga/core';
import { AppState, type AppStateStatus } from 'react-native';
import { call, fork, put, takeEvery } from 'typed-redux-saga';
import { latest, leading } from '@/shared/store/operations';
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
  yield* leading(sendSocureData, handleSendSocureData);
  // A new choice of country cancels whatever an earlier one is still doing.
  yield* latest(setAppCountry, handleSetAppCountry);
  yield* latest(setAppLocale, handleSetAppLocale);
  yield* latest(setAppEnv, handleSetAppEnv);
  yield* latest(fetchPromoInfo, handleFetchPromoInfo);
  yield* latest(updateAxiosClients, handleUpdateAxiosClients);
  yield* latest(initialiseAppsFlyer, handleInitialiseAppsFlyer);
  yield* latest(initialiseAppsFlyerLink, initAppsFlyerLink);
  yield* latest(initialiseIntercom, initIntercom);
  yield* latest(initialiseIntercom.success, identifyIntercom);
  yield* latest(identifyIntercomUser.success, initNotifications);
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
