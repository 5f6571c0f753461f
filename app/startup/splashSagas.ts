import { all, put, take } from 'typed-redux-saga';
import { codePushReady, hideSplashScreen, setSplashScreenHidden } from '@/state/app/actions';
import { logOutRequest } from '@/state/auth/actions';

const REQUESTS = [hideSplashScreen, logOutRequest];

/** At the start, the request to hide the splash screen waits for the update check. Later requests hide it at once. */
export function* handleHideSplashScreen() {
  yield* all([take(REQUESTS), take(codePushReady)]);
  while (true) {
    yield* put(setSplashScreenHidden(true));
    yield* take(REQUESTS);
  }
}
