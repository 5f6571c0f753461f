import styled from 'styled-components/native';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';

export const AbsoluteAnimatedBox = styled(AnimatedBox)`
  position: absolute;
  left: 0;
  right: 0;
`;
