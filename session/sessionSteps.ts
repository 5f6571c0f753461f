import { put, select, take } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { completeAuthDetails, customerReplaced, setActiveRouter, setTokenInfo } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { getSecureEmail, hasPasscode, saveSecureEmail } from './secureEntries';
import { forgetCustomer } from './signOutSagas';

// What sign-in, sign-up, device trust and token renewal have in common.

/** Whoever was here before may not have signed out, but left in the middle of a sign-in or a sign-up. */
export function* rememberCustomer(email: string) {
  const former = yield* getSecureEmail();
  if (former && former !== email) {
    yield* put(customerReplaced());
    yield* forgetCustomer();
  }
  yield* saveSecureEmail(email);
}

/** Ends when every client carries the new token. */
export function* applyToken(accessToken: string, lifetimeInSeconds: number) {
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
 * Whoever comes back and can't be let in stays at the lock, which says why and takes the next try. The stored session
 * stays too. Tells whether that is so.
 */
export function* stayAtLock() {
  const router = yield* select(authActiveRouterSelector);
  if (router === ActiveRouter.APP || router === ActiveRouter.GUEST) return false;
  clearAuthHeaders();
  yield* put(setActiveRouter(ActiveRouter.AWAITING_REAUTH));
  return true;
}
