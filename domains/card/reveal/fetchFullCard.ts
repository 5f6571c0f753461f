import type { Store } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import { shallowEqual } from 'react-redux';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { vgsClient } from '@/api/clients';
import { renewing } from '@/api/renewing';
import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { fetchVirtualCard } from '@/state/customer/actions';
import { customerVirtualCardSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';

/** Asks the vault. The whole card never passes through the store, which must not hold it. */
async function askVault(
  { PAN, cardExpDate, publicToken }: VirtualCard,
  store: Store<RootState>,
  signal: AbortSignal,
) {
  const card = { PAN, cardExpDate, publicToken };
  return renewing(store, async () => {
    const answer = await vgsClient.post<Envelope<RegeneratedCard>>(API_URI.CARD.REGENERATE, card, {
      signal,
    });
    return answer.data.data;
  });
}

/**
 * Fetches the whole card. If that fails, the company may have replaced the card since its record was stored. So the
 * record is fetched anew, and if it has changed, the new card is fetched. That is the last try, whatever comes of it.
 */
export async function fetchFullCard(card: VirtualCard, store: Store<RootState>, signal: AbortSignal) {
  try {
    return await askVault(card, store, signal);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    // There is no connection, or the session is over.
    if (!status || status === 401) throw error;
    store.dispatch(fetchVirtualCard.start());
    await outcomeOf(store, fetchVirtualCard);
    const current = customerVirtualCardSelector(store.getState());
    if (!current || shallowEqual(current, card)) throw error;
    return askVault(current, store, signal);
  }
}
