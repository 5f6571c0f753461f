import { fork } from 'typed-redux-saga';
import { watchAppStartAuthSagas } from './appStartSagas';
import { watchCountryChangeSagas } from './countryChangeSagas';
import { watchAuthDeviceTrustSagas } from './deviceTrustSagas';
import { watchAuthPasscodeSagas } from './passcode/passcodeSagas';
import { watchAuthRenewTokenSagas } from './renewTokenSagas';
import { watchAuthSignInSagas } from './signIn/signInSagas';
import { watchAuthSignOutSagas } from './signOutSagas';

/** Starts, restores, guards and ends sessions. */
export function* watchAuthSagas() {
  yield* fork(watchAuthSignInSagas);
  yield* fork(watchAuthSignOutSagas);
  yield* fork(watchAuthDeviceTrustSagas);
  yield* fork(watchAuthRenewTokenSagas);
  yield* fork(watchAuthPasscodeSagas);
  yield* fork(watchAppStartAuthSagas);
  yield* fork(watchCountryChangeSagas);
}
