import { View } from 'react-native';
import styled from 'styled-components/native';
import { BoxStyle, type BoxStyleProps, withoutStyleProps } from './BoxStyle';

export const Box = styled(View).withConfig(withoutStyleProps)<BoxStyleProps>`
  ${BoxStyle}
`;
