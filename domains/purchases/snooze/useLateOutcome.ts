import { useIntl } from 'react-intl';
import { useStore } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { createLoadingSelector } from '@/shared/store/requestState';
import type { RootState } from '@/state/rootState';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import { snoozeRequestSelector } from '@/state/spend/snooze/selectors';
import { snoozeBodyMessages as messages } from './messages';

const isRunningSelector = createLoadingSelector([postSnoozePayment.loadingKey]);

/** Gives what tells the customer how a snooze ends that still ran when they closed its sheet. */
export function useLateOutcome() {
  const store = useStore<RootState>();
  const { formatMessage } = useIntl();

  return async () => {
    if (!isRunningSelector(store.getState())) return;
    const request = snoozeRequestSelector(store.getState());
    const isDone = await outcomeOf(store, postSnoozePayment);
    // They may have signed out meanwhile.
    if (request !== snoozeRequestSelector(store.getState())) return;
    if (isDone) toast.success(formatMessage(messages.snoozeWithoutFeeSuccess));
    else toast.error(formatMessage(messages.genericErrorText));
  };
}
