import { call, put, select } from 'typed-redux-saga';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { latest } from '@/shared/store/operations';
import { appStartAuth, renewTokenRequest, setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { SecureAction } from '@/state/settings/types';
import { waitForLD } from './flagWaits';
import { guardSecureAction } from './guardSecureAction';
import { getPasscode } from './passcode/storedPasscode';
import { SecureActionStore } from './secureActions';
import { getSecureEmail } from './secureEntries';

export function* watchAppStartAuthSagas() {
  yield* latest(appStartAuth, handleAppStartAuth);
}

/** A customer who is still signed in on this device comes back, through the lock screen where there is a lock. */
export function* handleAppStartAuth() {
  try {
    const email = yield* getSecureEmail();
    if (!email) {
      yield* put(setActiveRouter(ActiveRouter.GUEST));
      return;
    }
    yield* waitForLD();
    if (yield* hasLock(email)) {
      yield* put(setActiveRouter(ActiveRouter.AWAITING_REAUTH));
      return;
    }
    // Who has yet to choose a passcode may have the app guarded already.
    yield* call(guardSecureAction, SecureAction.LOGIN);
    yield* put(renewTokenRequest.start());
  } catch {
    yield* put(setActiveRouter(ActiveRouter.GUEST));
  }
}

/** Where nobody could tell whether passcodes are in use, the customer's own is. */
function* hasLock(email: string) {
  const isPasscodeOn = yield* select(generateFlagSelector(BooleanFlag.PASSCODE));
  if (isPasscodeOn !== false) return Boolean(yield* getPasscode(email));
  return yield* call(SecureActionStore.isActionSecured, SecureAction.LOGIN);
}
