import { View } from 'react-native';
import styled from 'styled-components/native';
import { colors } from '@/shared/theme/colors';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

// The building blocks of the rows in the purchase lists.

/** Puts its two children at opposite ends. */
export const Row = styled(Box).attrs({ horizontal: true })`
  justify-content: space-between;
`;

export const HeaderContainer = styled(Box)`
  flex-shrink: 1;
  max-width: 75%;
`;

/** If a row is too narrow, the name beside the amount is cut off, never the amount. */
export const AmountContainer = styled(Box)`
  flex-shrink: 0;
  align-items: flex-end;
  margin-left: ${({ theme }) => theme.spacing.px.s};
`;

/** A line along the lower edge of a row. */
export const Separator = styled(View)`
  position: absolute;
  right: 0;
  bottom: 0;
  left: 16px;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;

/** The frame around Varbo's logo on a purchase that waits for approval. */
export const VarboAnywhereLogoContainer = styled(View)`
  padding: 6px;
  border: 1px solid ${({ theme }) => theme.colors.green.dark};
  border-radius: 25px;
  background-color: ${({ theme }) => theme.colors.white};
`;

export const PaymentProgressRow = styled(View)`
  flex-direction: row;
  align-self: flex-start;
  margin-top: 8px;
`;

/** Runs behind the icons, from the middle of the first to that of the last. */
export const PaymentProgressIconLine = styled(View)`
  position: absolute;
  top: 8px;
  right: 8px;
  left: 8px;
  height: 1px;
  background-color: ${({ theme }) => theme.colors.darkGrey};
`;

export const IconBlock = styled(View)<{ color?: string }>`
  width: 16px;
  height: 16px;
  align-items: center;
  justify-content: center;
  border-radius: 8px;
  background-color: ${({ color = colors.white }) => color};
`;

export const PaymentStatusBlock = styled(View)`
  flex-direction: row;
  align-items: center;
`;

export const PaymentText = styled(StyledText).attrs(({ type = 'Caption', color = 'brightBlue' }) => ({
  type,
  color,
}))`
  flex-shrink: 1;
  text-align: right;
`;
