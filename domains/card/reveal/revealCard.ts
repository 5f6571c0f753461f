import type { Store } from '@reduxjs/toolkit';
import type { SetStateAction } from 'react';
import { ddWarn } from '@/services/logging';
import type { RegeneratedCard } from '@/shared/domain/customerRecords';
import { customerVirtualCardSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { isShownFreely, passDeviceCheck } from './deviceCheck';
import { fetchFullCard } from './fetchFullCard';

/** What a view knows of the whole card so far. */
export interface Reveal {
  isChecking?: boolean;
  isFetching?: boolean;
  hasFailed?: boolean;
  fullCard?: RegeneratedCard;
}

interface RevealRequest {
  store: Store<RootState>;
  /** Once aborted, whatever still comes is ignored. */
  signal: AbortSignal;
  /** Whether the customer has asked for the card. If not, the device's biometric check is never shown. */
  isAsked: boolean;
  /** The log entry of a refused check begins with this. */
  source: string;
  show: (next: SetStateAction<Reveal>) => void;
  onFailure: (error: unknown) => void;
}

/** Fetches the whole card from the vault, if the device's biometric check is passed or not needed. */
export async function revealCard({ store, signal, isAsked, source, show, onFailure }: RevealRequest) {
  const isPassed = await (isAsked ? passDeviceCheck(source) : isShownFreely());
  if (signal.aborted) return;
  const card = customerVirtualCardSelector(store.getState());
  // An error stays until something is fetched again.
  if (!isPassed || !card) return show(({ hasFailed }) => ({ hasFailed }));

  show({ isFetching: true });
  try {
    const fullCard = await fetchFullCard(card, store, signal);
    if (!signal.aborted) show({ fullCard });
  } catch (error) {
    if (signal.aborted) return;
    ddWarn('The card could not be revealed', { error });
    show({ hasFailed: true });
    onFailure(error);
  }
}
