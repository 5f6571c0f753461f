import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import type { LimitBuilderTask } from '@/shared/domain/customerRecords';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { TaskBubble } from './TaskBubble';

interface TasksSectionProps {
  tasks: LimitBuilderTask[];
  /** All of these `tasks` are done. */
  complete?: boolean;
}

/** The tasks along a line, with a mark beside the middle of each. */
export const TasksSection = ({ tasks, complete = false }: TasksSectionProps) => (
  <Box ph="m" pb="s">
    {tasks.map((task, index) => (
      <Box key={task.code} horizontal gap={12}>
        <Box width={16} centered gap={4}>
          <ProgressLine complete={complete} style={index === 0 && styles.unseen} />
          {complete ? (
            <Icon name="CheckMarkCircle" size={16} color="forestGreen" testID="check-mark" />
          ) : (
            <Circle testID="grey-circle" />
          )}
          <ProgressLine complete={complete} style={index === tasks.length - 1 && styles.unseen} />
        </Box>
        <Box expanded pv="s">
          <TaskBubble task={task} completed={complete} />
        </Box>
      </Box>
    ))}
  </Box>
);

const Circle = styled(Box)`
  width: 16px;
  height: 16px;
  border: 1px solid ${({ theme }) => theme.colors.darkGrey};
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.white};
`;

/** Half of the line between two marks. */
const ProgressLine = styled(Box)<{ complete: boolean }>`
  flex: 1;
  width: 2px;
  background-color: ${({ theme, complete }) => (complete ? theme.colors.mossGreen : theme.colors.lightGrey)};
`;

const styles = StyleSheet.create({ unseen: { opacity: 0 } });
