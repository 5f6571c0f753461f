import styled from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';
import { Box } from './Box';

interface DividerProps {
  color?: ColorName;
  colorMode?: ColorMode;
  /** Thickness in points. */
  lineHeight?: number;
}

export const Divider = styled(Box)<DividerProps>`
  height: ${({ lineHeight = 1 }) => lineHeight}px;
  background-color: ${({ theme, color = 'lightGrey', colorMode }) => getColorValue({ theme, color, colorMode })};
`;
