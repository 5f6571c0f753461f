import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** A row with a label at one end and its value at the other. */
export const AccountInfoRow = styled(Box).attrs({
  horizontal: true,
  centered: true,
  justifyContent: 'space-between',
  flexWrap: 'wrap',
  pv: 'l',
  gap: 8,
})<{ border?: boolean }>`
  ${({ theme, border }) => border && `border-bottom-width: 1px; border-color: ${theme.colors.lightGrey};`}
`;
