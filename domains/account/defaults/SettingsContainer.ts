import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

/** Holds the switch. */
export const SettingsContainer = styled(Box)`
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
