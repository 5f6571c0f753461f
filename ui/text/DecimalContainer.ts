import styled from 'styled-components/native';
import { Box } from '../layout/Box';

/** The pence or cents, which stand a little higher than the whole amount. */
export const DecimalContainer = styled(Box).attrs({ horizontal: true })<{ decimalMarginBottom: number }>`
  margin-bottom: ${({ decimalMarginBottom }) => decimalMarginBottom}px;
`;
