import type { Store } from '@reduxjs/toolkit';
import { copySecret } from '@/shared/device/copyText';
import { customerVirtualCardSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { isShownFreely } from './deviceCheck';
import { fetchFullCard } from './fetchFullCard';

/** How long the customer waits for the card's number, in milliseconds. */
const PATIENCE = 2000;

/**
 * Copies the card's number once it is fetched, if `isWanted` still says so. Never fails: if the fetch takes too
 * long, or the number needs the device's biometric check, the customer goes on without it.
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
