import { all, put, take } from 'typed-redux-saga';
import { codePushReady, hideSplashScreen, setSplashScreenHidden } from '@/state/app/actions';
import { logOutRequest } from '@/state/auth/actions';

const REQUESTS = [hideSplashScreen, logOutRequest];

/** The first request to hide the splash screen waits for `useUpdateReadiness`. Later ones hide it at once. */
export function* handleHideSplashScreen() {
  yield* all([take(REQUESTS), take(codePushReady)]);
  while (true) {
    yield* put(setSplashScreenHidden(true));
    yield* take(REQUESTS);
  }
}
