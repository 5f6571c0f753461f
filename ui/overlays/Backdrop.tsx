import { View } from 'react-native';
import styled from 'styled-components/native';
import { useIsSettled } from '../hooks/useIsSettled';
import { AbsoluteFillStyle } from '../layout/styleFragments';

/**
 * Dims the screen behind a dialog. It takes taps but not the keyboard's focus, which belongs to the dialog. The second
 * tap of a double tap on what opened the dialog does nothing.
 */
export function Backdrop({ onPress }: { onPress: () => void }) {
  const isSettled = useIsSettled('shown', true);
  return (
    <Dimmer
      onStartShouldSetResponder={() => true}
      onResponderRelease={isSettled ? onPress : undefined}
      testID="backdrop"
    />
  );
}

const Dimmer = styled(View)`
  ${AbsoluteFillStyle}
  background-color: ${({ theme }) => theme.colors.medOpacity.black};
`;
