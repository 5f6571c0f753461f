import { put, select, take } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { completeAuthDetails, setActiveRouter, setTokenInfo } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { getSecureEmail, hasPasscode, saveSecureEmail } from './secureEntries';
import { forgetCustomer } from './signOutSagas';

// What sign-in, sign-up, device trust and token renewal have in common.

/** Whoever was here before may not have signed out: a start without an answer also ends on the guest screens. */
export function* rememberCustomer(email: string) {
  const former = yield* getSecureEmail();
  if (former && former !== email) yield* forgetCustomer();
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

/** Behind the splash or the lock there is no way on. The stored session stays for the next start. */
export function* leaveClosedApp() {
  const router = yield* select(authActiveRouterSelector);
  if (router === ActiveRouter.APP || router === ActiveRouter.GUEST) return;
  clearAuthHeaders();
  yield* put(setActiveRouter(ActiveRouter.GUEST));
}
