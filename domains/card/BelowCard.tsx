import type { ReactNode } from 'react';
import { Box } from '@/ui/layout/Box';
import { reachable } from '@/ui/layout/reachable';

interface BelowCardProps {
  isCardLoading: boolean;
  children: ReactNode;
}

/** The line under a card. It is hidden while the card loads, but keeps its room, so that nothing below it jumps. */
export const BelowCard = ({ isCardLoading, children }: BelowCardProps) => (
  <Box opacity={isCardLoading ? 0 : 1} {...reachable(!isCardLoading)}>
    {children}
  </Box>
);
