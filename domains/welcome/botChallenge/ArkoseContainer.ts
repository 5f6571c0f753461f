import styled from 'styled-components/native';
import { AnimatedBox } from '@/shared/ui/layout/AnimatedBox';
import { AbsoluteFillStyle } from '@/shared/ui/layout/styleFragments';

export const ArkoseContainer = styled(AnimatedBox)`
  ${AbsoluteFillStyle}
  background-color: ${({ theme }) => theme.colors.white};
`;
