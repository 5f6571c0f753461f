import type { Store } from '@reduxjs/toolkit';
import { copySecret } from '@/shared/device/copyText';
import { customerVirtualCardSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { isShownFreely } from './deviceCheck';
import { fetchFullCard } from './fetchFullCard';

/** In milliseconds. */
const PATIENCE = 2000;

/**
 * Copies the card's number, if it is still wanted once it is there. Never fails: if that takes too long, or needs the
 * device's biometric check, the customer goes on without the number.
 */
export async function copyCardNumber(store: Store<RootState>, isWanted: () => boolean) {
  const card = customerVirtualCardSelector(store.getState());
  if (!card || !(await isShownFreely())) return;
  const late = new AbortController();
  const copy = async () => {
    const { PAN } = await fetchFullCard(card, store, late.signal);
    if (!late.signal.aborted && isWanted()) await copySecret(PAN);
  };
  await Promise.race([copy().catch(() => {}), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
  late.abort();
}
