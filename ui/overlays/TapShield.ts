import { View } from 'react-native';
import styled from 'styled-components/native';
import { AbsoluteFillStyle } from '../layout/styleFragments';

/** An invisible cover that swallows all taps on its parent. If it were `collapsable`, phones would leave it out. */
export const TapShield = styled(View).attrs({ collapsable: false })`
  ${AbsoluteFillStyle}
`;
