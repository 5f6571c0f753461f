import { call, put, select } from 'typed-redux-saga';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddError } from '@/services/logging';
import { latest } from '@/shared/store/operations';
import { appStartAuth, renewTokenRequest, setActiveRouter, setLock } from '@/state/auth/actions';
import { authActiveRouterSelector, authHasCustomerSelector } from '@/state/auth/selectors';
import { ActiveRouter, Lock } from '@/state/auth/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { SecureAction } from '@/state/settings/types';
import { waitForLD } from './flagWaits';
import { SecureActionStore } from './secureActions';
import { getSecureEmail, hasPasscode } from './secureEntries';
import { forgetCustomer } from './signOutSagas';

export function* watchAppStartAuthSagas() {
  yield* latest(appStartAuth, handleAppStartAuth);
}

/** A customer who is still signed in on this device comes back, through the lock screen where there is a lock. */
export function* handleAppStartAuth() {
  try {
    const email = yield* getSignedInEmail();
    if (!email) {
      yield* put(setActiveRouter(ActiveRouter.GUEST));
      return;
    }
    yield* waitForLD();
    const lock = yield* findLock(email);
    // Android may start the app anew while a passcode is being checked. If it was right, the app is open by now.
    if ((yield* select(authActiveRouterSelector)) === ActiveRouter.APP) return;
    yield* put(setLock(lock));
    if (lock === Lock.NONE) yield* put(renewTokenRequest.start());
    else yield* put(setActiveRouter(ActiveRouter.AWAITING_REAUTH));
  } catch (error) {
    ddError('handleAppStartAuth', { error });
    yield* put(setActiveRouter(ActiveRouter.GUEST));
  }
}

/**
 * The key store may outlive a sign-out and even the app. Only the saved state tells that somebody is signed in, and has
 * finished their sign-up. Without that, what is left of a session is forgotten.
 */
function* getSignedInEmail() {
  const email = yield* getSecureEmail();
  const isKnown = yield* select(authHasCustomerSelector);
  if (isKnown || !email) return email;
  yield* forgetCustomer();
  return null;
}

/** If the flag for passcodes could not be fetched, a stored passcode locks the app all the same. */
function* findLock(email: string) {
  const isPasscodeOn = yield* select(generateFlagSelector(BooleanFlag.PASSCODE));
  if (isPasscodeOn !== false && (yield* hasPasscode(email))) return Lock.PASSCODE;
  const isGuarded = yield* call(SecureActionStore.isActionSecured, SecureAction.LOGIN);
  return isGuarded ? Lock.BIOMETRICS : Lock.NONE;
}
