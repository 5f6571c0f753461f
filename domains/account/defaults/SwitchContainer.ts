import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** Holds the wallet and its switch. */
export const SwitchContainer = styled(Box).attrs({ p: 'm' })`
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
