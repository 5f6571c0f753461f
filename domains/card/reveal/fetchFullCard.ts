import type { Store } from '@reduxjs/toolkit';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { vgsClient } from '@/api/clients';
import { renewing } from '@/api/renewing';
import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';
import type { RootState } from '@/state/rootState';

/** Fetches the whole card through the vault. It never passes through the store, which must not hold it. */
export async function fetchFullCard(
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
