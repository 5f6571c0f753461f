import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** The grey box around the switch between paying now and paying over six weeks. */
export const SettingsContainer = styled(Box)`
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
