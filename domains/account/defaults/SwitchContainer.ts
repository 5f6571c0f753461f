import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** The grey box around the wallet's name and the switch for purchases with that wallet. */
export const SwitchContainer = styled(Box).attrs({ p: 'm' })`
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
