import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { customerOutstandingTasksSelector } from './selectors';
import type { OUTSTANDING_TASK } from './types';

/** The tasks that the customer has to do before they can buy anything, and a function that opens their screen. */
export function useOutstandingTasks({ sourceScreen }: { sourceScreen?: RouteName } = {}) {
  const isOutstanding = useSelector(customerOutstandingTasksSelector);
  const isListNew = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const tasks = (Object.keys(isOutstanding) as OUTSTANDING_TASK[]).filter((task) => isOutstanding[task]);

  const presentTasks = () => {
    if (tasks.length === 0) return;
    if (sourceScreen === RouteNames.VARBO_CARD) navigate(...destinations.dashboard());
    navigate(...(isListNew ? destinations.whatsLeft : destinations.outstandingTasks));
  };

  return { tasks, presentTasks };
}
