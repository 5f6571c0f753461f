import type { Store } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import { getRequestSelector } from '@/shared/store/requestState';
import { renewTokenRequest } from '@/state/auth/actions';
import type { RootState } from '@/state/rootState';

/** For a call that no saga makes. An expired token is renewed, and the call sent once more. */
export async function renewing<Answer>(store: Store<RootState>, ask: () => Promise<Answer>) {
  try {
    return await ask();
  } catch (error) {
    if (!isExpired(error) || !(await renewToken(store))) throw error;
    return ask();
  }
}

/** The call's own failure, or one that was made of it. */
function isExpired(error: unknown): boolean {
  if (isAxiosError(error)) return error.response?.status === 401;
  return error instanceof Error && isExpired(error.cause);
}

const renewalSelector = getRequestSelector(renewTokenRequest.loadingKey);

/** Whether the session goes on with a new token. */
function renewToken({ dispatch, getState, subscribe }: Store<RootState>) {
  return new Promise<boolean>((resolve) => {
    const stop = subscribe(() => {
      const renewal = renewalSelector(getState());
      if (renewal?.status === 'REQUEST') return;
      stop();
      resolve(renewal?.status === 'SUCCESS');
    });
    dispatch(renewTokenRequest.start());
  });
}
