import { View } from 'react-native';
import styled from 'styled-components/native';
import { AbsoluteFillStyle } from '../layout/styleFragments';

/** Covers its parent, unseen, and swallows taps. Unless told not to, a phone leaves out a view that draws nothing. */
export const TapShield = styled(View).attrs({ collapsable: false })`
  ${AbsoluteFillStyle}
`;
