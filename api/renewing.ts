import type { Store } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { renewTokenRequest } from '@/state/auth/actions';
import type { RootState } from '@/state/rootState';
import { isTokenExpired } from './bearer';

/** Makes a call outside the sagas. If its token has expired, the token is renewed and the call sent once more. */
export async function renewing<Answer>(store: Store<RootState>, ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (error) {
    if (!isExpired(error) || !(await renewToken(store))) throw error;
    return ask();
  }
}

/** Whether a call failed because its token was refused. The call's own error may be the `cause` of `error`. */
function isExpired(error: unknown): boolean {
  if (isAxiosError(error)) return isTokenExpired(error.response?.status);
  return error instanceof Error && isExpired(error.cause);
}

/** Has the token renewed, and resolves to whether that succeeded. */
function renewToken(store: Store<RootState>): Promise<boolean> {
  store.dispatch(renewTokenRequest.start());
  return outcomeOf(store, renewTokenRequest);
}
