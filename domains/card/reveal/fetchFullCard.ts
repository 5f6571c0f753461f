import type { Store } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import type { Envelope } from '@/api/answers';
import { vgsClient } from '@/api/clients';
import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';
import { getRequestSelector } from '@/shared/store/requestState';
import { renewTokenRequest } from '@/state/auth/actions';
import type { RootState } from '@/state/rootState';

/**
 * Asks the vault for the whole card, past the store: that must never hold it. An expired token is renewed, and the call
 * sent once more.
 */
export async function fetchFullCard(
  { PAN, cardExpDate, publicToken }: VirtualCard,
  store: Store<RootState>,
  signal: AbortSignal,
) {
  const card = { PAN, cardExpDate, publicToken };
  const ask = async () => {
    const answer = await vgsClient.post<Envelope<RegeneratedCard>>('/customer-api/re-generate-card', card, {
      signal,
    });
    return answer.data.data;
  };
  try {
    return await ask();
  } catch (error) {
    const isExpired = isAxiosError(error) && error.response?.status === 401;
    if (!isExpired || !(await renewToken(store))) throw error;
    return ask();
  }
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
