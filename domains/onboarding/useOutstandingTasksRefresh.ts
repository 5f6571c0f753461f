import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { refreshOutstandingTasks } from '@/state/customer/actions';
import { useWhen } from '@/ui/hooks/useWhen';

/** Each time that the screen comes to the front, the customer's tasks are fetched again. */
export function useOutstandingTasksRefresh() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();

  useWhen(isFocused, () => dispatch(refreshOutstandingTasks()));
}
