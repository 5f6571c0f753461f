import { useEffect, useState } from 'react';
import type { MessageDescriptor } from 'react-intl';
import type { LimitBuilderTask } from '@/shared/domain/customerRecords';
import { ExpandableBox } from '@/ui/layout/ExpandableBox';
import { WAY_IN } from '../wayIn';
import { TasksSection } from './TasksSection';

interface TaskPanelProps {
  title: MessageDescriptor;
  tasks: LimitBuilderTask[];
  /** All of these `tasks` are done. */
  complete?: boolean;
  /** The panel opens once the screen's own animation has ended, and again when the number of tasks changes. */
  opensItself: boolean;
}

export function TaskPanel({ title, tasks, complete, opensItself }: TaskPanelProps) {
  const [isOpen, setIsOpen] = useState(false);
  const count = tasks.length;

  useEffect(() => {
    if (!opensItself || count === 0) return;
    const timer = setTimeout(() => setIsOpen(true), WAY_IN);
    return () => clearTimeout(timer);
  }, [opensItself, count]);

  if (count === 0) return null;
  return (
    <ExpandableBox
      title={title}
      titleStyle="HeadlineBold"
      numberOfItems={count}
      border={false}
      open={isOpen}
      onArrowPress={() => setIsOpen(!isOpen)}
    >
      <TasksSection tasks={tasks} complete={complete} />
    </ExpandableBox>
  );
}
