import styled from 'styled-components/native';
import { TouchArea } from '@/ui/controls/TouchArea';

/** The frame of a row in the list of connected accounts. */
export const ConnectedAccountContainer = styled(TouchArea)`
  flex-direction: row;
  align-items: center;
  width: 100%;
  padding: ${({ theme }) => theme.spacing.px.m} 0;
  border-bottom-width: 1px;
  border-color: ${({ theme }) => theme.colors.lightGrey};
`;
