import { useSelector } from 'react-redux';
import { customerLimitBuilderSeparatedTasksSelector } from '@/state/customer/selectors';
import { messages } from './messages';
import { TaskPanel } from './TaskPanel';

/** The tasks that raise the limit: one panel for those to do, one for those done. One of the panels opens by itself. */
export function TaskPanels() {
  const tasks = useSelector(customerLimitBuilderSeparatedTasksSelector);
  if (!tasks) return null;
  const { incompleteTasks, completeTasks } = tasks;
  return (
    <>
      <TaskPanel title={messages.actionsToComplete} tasks={incompleteTasks} opensItself />
      <TaskPanel
        title={messages.completed}
        tasks={completeTasks}
        complete
        opensItself={incompleteTasks.length === 0}
      />
    </>
  );
}
