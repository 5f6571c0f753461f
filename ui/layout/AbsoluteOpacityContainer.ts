import styled from 'styled-components/native';
import { AnimatedBox } from './AnimatedBox';
import { AbsoluteFillStyle } from './styleFragments';

/** Lies over its whole parent; give it a colour and an animated opacity. */
export const AbsoluteOpacityContainer = styled(AnimatedBox)`
  ${AbsoluteFillStyle}
`;
