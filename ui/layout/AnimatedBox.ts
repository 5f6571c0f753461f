import Animated from 'react-native-reanimated';
import styled from 'styled-components/native';
import { BoxStyle, type BoxStyleProps, withoutStyleProps } from './BoxStyle';

/** A box that takes animated styles and the props `entering`, `exiting` and `layout`. */
export const AnimatedBox = styled(Animated.View).withConfig(withoutStyleProps)<BoxStyleProps>`
  ${BoxStyle}
`;
