import styled from 'styled-components/native';
import { Box } from '@/ui/layout/Box';
import { CardStyle } from '@/ui/layout/styleFragments';

export const ScheduleContainer = styled(Box).attrs({ colorMode: 'light', mt: 's', overflow: 'hidden' })`
  ${CardStyle}
`;
