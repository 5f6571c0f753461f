import styled from 'styled-components/native';
import { Box } from './Box';
import type { BoxStyleProps } from './BoxStyle';
import { ShadowStyle } from './styleFragments';

/** A white card that floats above the screen. */
export const ElevatedBox = styled(Box).attrs<BoxStyleProps>((props) => ({
  colorMode: 'light',
  p: 'm',
  mv: 'l',
  borderRadius: 12,
  ...props,
}))`
  ${ShadowStyle}
`;
