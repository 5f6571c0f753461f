import styled from 'styled-components/native';
import { Box } from './Box';
import { SafeAreaInsetsStyle, type SafeAreaProps, useInsets } from './SafeAreaInsetsStyle';

export const ScreenBox = styled(Box).attrs<SafeAreaProps>(useInsets)`
  ${SafeAreaInsetsStyle}
`;
