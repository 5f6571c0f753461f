import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** A label and its value, at either end. */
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
