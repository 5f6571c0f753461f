import { useDispatch, useSelector } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { setActiveRouter } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { useOpenTasks } from '../outstandingTasks/useOpenTasks';

/**
 * Gives a function that leads from the identity check back to the list of tasks. If the check is the only task left,
 * the list would lead right back to it, so a customer who is signing up goes on into the app instead.
 */
export function useLeaveCheck() {
  const dispatch = useDispatch();
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const { tasks } = useOutstandingTasks();
  const openTasks = useOpenTasks();
  // While the photos are being checked, `tasks` leaves out the identity check, though it may come back.
  const isChecking = useLoading(fetchCheckApplicant.loadingKey);
  const isAllElseDone =
    (isChecking || tasks.length > 0) && tasks.every((task) => task === OUTSTANDING_TASK.IdvRequired);

  return () => {
    if (isAllElseDone && !isInApp) dispatch(setActiveRouter(ActiveRouter.APP));
    else openTasks();
  };
}
