import type { ReactNode } from 'react';
import { useTheme } from 'styled-components/native';
import { SelectableBox } from '@/ui/layout/SelectableBox';

interface TaskItemContainerProps {
  completed: boolean;
  onPress?: () => void;
  testID: string;
  children: ReactNode;
}

/** The frame of a task, which stands out once the task is done. */
export function TaskItemContainer({ completed, ...box }: TaskItemContainerProps) {
  const { colors } = useTheme();
  const look = completed
    ? { backgroundColor: colors.white, borderColor: colors.green.dark }
    : { backgroundColor: colors.lightGrey, borderColor: colors.lightGrey };
  return (
    <SelectableBox
      {...box}
      {...look}
      horizontal
      centered
      gap={16}
      p="m"
      mb="m"
      minWidth="100%"
      minHeight={56}
      borderWidth={2}
      borderRadius={12}
    />
  );
}
