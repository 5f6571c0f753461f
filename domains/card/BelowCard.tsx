import type { ReactNode } from 'react';
import { Box } from '@/ui/layout/Box';
import { visibleForKeyboard } from '@/ui/layout/visibleForKeyboard';

interface BelowCardProps {
  isCardLoading: boolean;
  children: ReactNode;
}

/** The line under a card. It is hidden while the card loads, but keeps its room, so that nothing below it jumps. */
export const BelowCard = ({ isCardLoading, children }: BelowCardProps) => (
  <Box
    opacity={isCardLoading ? 0 : 1}
    pointerEvents={isCardLoading ? 'none' : 'auto'}
    aria-hidden={isCardLoading}
    style={visibleForKeyboard(!isCardLoading)}
  >
    {children}
  </Box>
);
