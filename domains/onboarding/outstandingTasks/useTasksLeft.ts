import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCustomerDetails, fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import {
  customerDetailsSelector,
  customerHasOutstandingTasksSelector,
  customerPlanSelector,
  customerSpendSelector,
  customerTasksKnownSelector,
} from '@/state/customer/selectors';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { useWhen } from '@/ui/hooks/useWhen';
import { useNeeded } from '../useNeeded';
import { useOutstandingTasksRefresh } from '../useOutstandingTasksRefresh';

/**
 * The tasks that are left, or undefined while they aren't all known. `onNone` is called once, as soon as the customer
 * has this screen in front of them and nothing is left.
 */
export function useTasksLeft(onNone: () => void) {
  const isFocused = useIsFocused();
  const { tasks } = useOutstandingTasks();
  const hasTasks = useSelector(customerHasOutstandingTasksSelector);
  const spend = useSelector(customerSpendSelector);
  const plan = useSelector(customerPlanSelector);
  const details = useSelector(customerDetailsSelector);
  // While the check runs the identity counts as proven, though it may still be refused.
  const isChecking = useLoading(fetchCheckApplicant.loadingKey);
  useOutstandingTasksRefresh();
  useNeeded(fetchCustomerSpend, !spend);
  useNeeded(fetchCustomerPlan, !plan);
  useNeeded(fetchCustomerDetails, !details);

  const isKnown = useSelector(customerTasksKnownSelector) && !isChecking;
  const isNoneLeft = isKnown && !hasTasks;
  const hasLeft = useRef(false);
  useWhen(isFocused && isNoneLeft, () => {
    // A customer who comes back to this screen wants to go further back, and isn't sent on a second time.
    if (hasLeft.current) return;
    hasLeft.current = true;
    onNone();
  });

  return { tasks: isKnown ? tasks : undefined };
}
