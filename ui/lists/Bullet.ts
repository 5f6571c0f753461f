import { View } from 'react-native';
import styled from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';

export const Bullet = styled(View)<{ color?: ColorName }>`
  width: 6px;
  height: 6px;
  border-radius: 6px;
  background-color: ${({ theme, color = 'darkGrey' }) => getColorValue({ theme, color, colorMode: 'light' })};
`;
