import styled from 'styled-components/native';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';

export const ScrollBlock = styled(ScrollableBox).attrs({
  colorMode: 'light',
  showsVerticalScrollIndicator: false,
})``;
