import type { Store } from '@reduxjs/toolkit';
import { isAxiosError } from 'axios';
import type { SetStateAction } from 'react';
import { shallowEqual } from 'react-redux';
import { ddWarn } from '@/services/logging';
import type { RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { fetchVirtualCard } from '@/state/customer/actions';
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
    const fullCard = await fetchCurrentCard(card, store, signal);
    if (!signal.aborted) show({ fullCard });
  } catch (error) {
    if (signal.aborted) return;
    ddWarn('The card could not be revealed', { error });
    show({ hasFailed: true });
    onFailure(error);
  }
}

/**
 * Fetches the whole card. If that fails, the company may have replaced the card since its record was stored. So the
 * record is fetched anew, and if it has changed, the new card is fetched. That is the last try, whatever comes of it.
 */
async function fetchCurrentCard(card: VirtualCard, store: Store<RootState>, signal: AbortSignal) {
  try {
    return await fetchFullCard(card, store, signal);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    // There is no connection, or the session is over.
    if (!status || status === 401) throw error;
    store.dispatch(fetchVirtualCard.start());
    await outcomeOf(store, fetchVirtualCard);
    const current = customerVirtualCardSelector(store.getState());
    if (!current || shallowEqual(current, card)) throw error;
    return fetchFullCard(current, store, signal);
  }
}
