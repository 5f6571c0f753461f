import { useStore } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { outcomeOf } from '@/shared/store/outcomeOf';
import type { RootState } from '@/state/rootState';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { snoozeRequestSelector } from '@/state/spend/snooze/selectors';
import { readOutcome, useSnoozeTexts } from './useSnoozeTexts';

const { loadingKey } = postSnoozePayment;

/** Gives what tells the customer how a snooze ends that still ran when they closed its sheet. */
export function useLateOutcome() {
  const store = useStore<RootState>();
  const describe = useSnoozeTexts();

  return async (currency: string) => {
    const snoozed = snoozeRequestSelector(store.getState());
    if (!snoozed || store.getState().request[loadingKey]?.status !== 'REQUEST') return;
    const isDone = await outcomeOf(store, postSnoozePayment);
    // They may have signed out meanwhile.
    if (snoozed !== snoozeRequestSelector(store.getState())) return;
    const { additionalData } = store.getState().request[loadingKey] ?? {};
    const { message } = describe(readOutcome(isDone, additionalData), snoozed.entireLoan, currency);
    if (isDone) toast.success(message);
    else toast.error(message);
  };
}
