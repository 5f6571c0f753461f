import { useStore } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { outcomeOf } from '@/shared/store/outcomeOf';
import type { RootState } from '@/state/rootState';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { snoozeRequestSelector } from '@/state/spend/snooze/selectors';
import { readOutcome, useSnoozeTexts } from './useSnoozeTexts';

const { loadingKey } = postSnoozePayment;

/** Gives a function that tells the customer how a snooze ended, if they closed its sheet while it still ran. */
export function useLateOutcome() {
  const store = useStore<RootState>();
  const describe = useSnoozeTexts();

  return async (currency: string) => {
    const snoozed = snoozeRequestSelector(store.getState());
    if (!snoozed || store.getState().request[loadingKey]?.status !== 'REQUEST') return;
    const isDone = await outcomeOf(store, postSnoozePayment);
    // The customer may have signed out meanwhile: then nobody is told.
    if (snoozed !== snoozeRequestSelector(store.getState())) return;
    const { additionalData } = store.getState().request[loadingKey] ?? {};
    const { message } = describe(readOutcome(isDone, additionalData), snoozed.entireLoan, currency);
    if (isDone) toast.success(message);
    else toast.error(message);
  };
}
