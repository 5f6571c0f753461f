import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

export const ModalContainer = styled(Box).attrs({ p: 'm', pb: 'xl', borderRadius: 10, flexShrink: 1 })`
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
