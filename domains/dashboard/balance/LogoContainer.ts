import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';

interface LogoContainerProps {
  /** The size of the logo inside the ring, in points. */
  size: number;
  isVarboAnywhere: boolean;
}

/** The ring around a logo. */
export const LogoContainer = styled(Box)<LogoContainerProps>`
  width: ${({ size }) => size + 2}px;
  height: ${({ size }) => size + 2}px;
  border-radius: ${({ size }) => size}px;
  border: 1px solid
    ${({ theme, isVarboAnywhere }) => (isVarboAnywhere ? theme.colors.green.dark : theme.colors.lightGrey)};
`;
