import { View } from 'react-native';
import styled from 'styled-components/native';
import { AbsoluteFillStyle } from '../layout/styleFragments';

/** Dims the screen behind a dialog. It takes taps but not the keyboard's focus, which belongs to the dialog. */
export const Backdrop = ({ onPress }: { onPress: () => void }) => (
  <Dimmer onStartShouldSetResponder={() => true} onResponderRelease={onPress} />
);

const Dimmer = styled(View)`
  ${AbsoluteFillStyle}
  background-color: ${({ theme }) => theme.colors.medOpacity.black};
`;
