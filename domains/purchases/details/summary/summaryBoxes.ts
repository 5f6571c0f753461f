import styled from 'styled-components/native';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';

// The building blocks of a purchase's summary.

export const SummaryContainer = styled(Box).attrs({ horizontal: true, colorMode: 'light', p: 'm' })``;

/** Puts its two children at opposite ends, or below each other if they don't fit on one line. */
export const SummaryRow = styled(Box).attrs({ horizontal: true, mb: 's' })`
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
`;

export const PressableSummaryRow = styled(TouchArea)`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: 8px;
  margin-bottom: 8px;
`;

export const SeparatedContainer = styled(Box).attrs({ pt: 's' })`
  border-top-width: 1px;
  border-top-color: ${({ theme }) => theme.colors.lightGrey};
`;
