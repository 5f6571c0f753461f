import type { ReactNode } from 'react';
import { Box } from '@/ui/layout/Box';
import { GroupTitle } from './GroupTitle';

interface GroupContainerProps {
  title?: string;
  children: ReactNode;
}

/** A group of shops with its heading. */
export const GroupContainer = ({ title, children }: GroupContainerProps) => (
  <Box colorMode="light" pt="m" pb="s">
    <GroupTitle title={title} mb="m" />
    {children}
  </Box>
);
