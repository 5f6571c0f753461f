import { useStore } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { type Target, useRouteParams } from '@/shared/navigation/routeParams';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { customerOutstandingTasksSelector, customerTasksKnownSelector } from '@/state/customer/selectors';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { originOf } from './originOf';
import { useEnterApp } from './useEnterApp';

export type FurtherTask =
  typeof OUTSTANDING_TASK.EmailVerificationRequired | typeof OUTSTANDING_TASK.IdvRequired;

interface WayOn {
  /** The first of these that is still to be done comes next. */
  tasks: FurtherTask[];
  /** The customer had a linked card before this one: no task comes next. */
  isSetUp?: boolean;
}

/** Gives a function that leads on from a linked card: to the next task, or back to what the card was needed for. */
export function useWayOn({ tasks, isSetUp = false }: WayOn) {
  const { getState } = useStore<RootState>();
  const { navigatedFrom } = useRouteParams<'AddDebitCard'>();
  const isExpress = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const enterApp = useEnterApp();

  return () => {
    const state = getState();
    const isInApp = authActiveRouterSelector(state) === ActiveRouter.APP;
    const isOutstanding = customerOutstandingTasksSelector(state);
    const task = isSetUp ? undefined : tasks.find((each) => isOutstanding[each]);
    const origin = originOf(state, navigatedFrom);

    closeTask();
    if (task === OUTSTANDING_TASK.IdvRequired) navigate(...destinations.identityCheck);
    else if (task) navigate(...(isInApp ? destinations.emailVerification : EMAIL_OF_GUEST));
    else if (origin) navigate(...origin);
    else if (isSetUp || isExpress || !customerTasksKnownSelector(state)) enterApp();
    else navigate(...destinations.allDone);
  };
}

const EMAIL_OF_GUEST: Target = [RouteNames.SEND_EMAIL_VERIFICATION];
