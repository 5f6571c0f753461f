import { all, put, take } from 'typed-redux-saga';
import { codePushReady, hideSplashScreen, setSplashScreenHidden } from '@/state/app/actions';
import { logOutRequest } from '@/state/auth/actions';

const REQUESTS = [hideSplashScreen, logOutRequest];

/** The first release waits for the update check; the passcode screens bring the splash back, and each later request releases it at once. */
export function* handleHideSplashScreen() {
  yield* all([take(REQUESTS), take(codePushReady)]);
  while (true) {
    yield* put(setSplashScreenHidden(true));
    yield* take(REQUESTS);
  }
}
