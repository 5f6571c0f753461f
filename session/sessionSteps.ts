import { put, select, take } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { completeAuthDetails, customerReplaced, setActiveRouter, setTokenInfo } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { getSecureEmail, hasPasscode, saveSecureEmail } from './secureEntries';
import { forgetCustomer } from './signOutSagas';

// Steps that sign-in, sign-up, device trust and token renewal share.

/** Notes whose session it is. Another customer who left in the middle of a sign-in or sign-up is forgotten first. */
export function* rememberCustomer(email: string) {
  const former = yield* getSecureEmail();
  if (former && former !== email) {
    yield* put(customerReplaced());
    yield* forgetCustomer();
  }
  yield* saveSecureEmail(email);
}

/** Ends when all requests carry the new token. The back end may not say how long it lasts. */
export function* applyToken(accessToken: string, lifetimeInSeconds = 0) {
  const expiresAt = new Date(Date.now() + lifetimeInSeconds * 1000).toISOString();
  yield* put(setTokenInfo.start({ accessToken, expiresAt }));
  yield* take(setTokenInfo.success);
}

/** Opens the app, where a customer without a passcode is asked to choose one. */
export function* enterApp(email: string) {
  const needsPasscode = !(yield* hasPasscode(email));
  yield* put(completeAuthDetails.start({ keepRouter: false, needsPasscode }));
}

/**
 * Shows the lock screen when a returning customer couldn't be let in, so that they can try again. The stored session
 * is kept. Gives false where there is no lock: in the open app and on the screens before the sign-in.
 */
export function* stayAtLock() {
  const router = yield* select(authActiveRouterSelector);
  if (router === ActiveRouter.APP || router === ActiveRouter.GUEST) return false;
  clearAuthHeaders();
  yield* put(setActiveRouter(ActiveRouter.AWAITING_REAUTH));
  return true;
}
