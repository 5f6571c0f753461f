import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Box } from '../layout/Box';
import { CardStyle } from '../layout/styleFragments';
import { Backdrop } from '../overlays/Backdrop';
import { Dialog } from '../overlays/Dialog';
import { Layer } from '../overlays/Layer';
import { FormattedMessage } from '../text/FormattedMessage';
import { dropdownPickerMessages } from './messages';

interface PickerSheetProps {
  label?: string;
  visible: boolean;
  onClose: () => void;
  testID?: string;
  children: ReactNode;
}

/** A panel at the bottom of the screen. A choice counts at once: closing keeps it. */
export function PickerSheet({ label = 'Choice', visible, onClose, testID, children }: PickerSheetProps) {
  const { bottom } = useSafeAreaInsets();
  if (!visible) return null;
  return (
    <Layer>
      <Dialog onClose={onClose} label={label}>
        <Backdrop onPress={onClose} />
        <Panel style={[RISING, { paddingBottom: bottom }]}>
          <Box colorMode="light" alignItems="flex-end">
            <FormattedMessage
              {...dropdownPickerMessages.done}
              color="brightBlue"
              p="m"
              onPress={onClose}
              testID={`${testID}-done-btn`}
            />
          </Box>
          {children}
        </Panel>
      </Dialog>
    </Layer>
  );
}

const RISING = {
  animationName: { from: { transform: [{ translateY: '100%' }] }, to: { transform: [{ translateY: '0%' }] } },
  animationDuration: 250,
} as const;

/** In a wide browser window the panel is only as wide as on the largest phone. */
const Panel = styled(Animated.View)`
  ${CardStyle}
  align-self: center;
  margin-top: auto;
  width: 100%;
  max-width: 430px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
