import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

// The schedule of a purchase is a table of three columns.

/** Wide enough for most amounts, so that the columns of all rows line up. */
export const AMOUNT_COLUMN_WIDTH = 80;

export const HeaderBar = styled(Box).attrs({ horizontal: true, pv: 'xs', mb: 'xs', ph: 'm', role: 'row' })`
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

export const TransactionRowContainer = styled(Box).attrs({
  horizontal: true,
  centered: true,
  mt: 's',
  mb: 'm',
  mh: 'm',
  role: 'row',
})``;

export const Column = styled(Box).attrs({ horizontal: true, centered: true, expanded: true, pr: 'xs' })``;

/** A little wider than the date's column, because an icon stands before the text. */
export const PaymentColumn = styled(Column)`
  flex-grow: 1.1;
`;

/** Grows with its amount, so that no amount is cut off. */
export const AmountColumn = styled(Box)`
  min-width: ${AMOUNT_COLUMN_WIDTH}px;
  align-items: flex-end;
`;
