import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { ShadowStyle } from '@/ui/layout/styleFragments';

export const OfferCard = styled(Box).attrs({ colorMode: 'light', p: 'm' })`
  ${ShadowStyle}
  min-height: 81px;
  border-radius: 10px;
  shadow-radius: 20px;
`;
