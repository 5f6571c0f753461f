import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { refreshOutstandingTasks } from '@/state/customer/actions';

/** Each time that the screen comes to the front, the customer's tasks are fetched again. */
export function useOutstandingTasksRefresh() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();

  useEffect(() => {
    if (isFocused) dispatch(refreshOutstandingTasks());
  }, [dispatch, isFocused]);
}
