import styled from 'styled-components/native';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { AbsoluteFillStyle } from '@/ui/layout/styleFragments';

export const ArkoseContainer = styled(AnimatedBox)`
  ${AbsoluteFillStyle}
  background-color: ${({ theme }) => theme.colors.white};
`;
