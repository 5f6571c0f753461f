import type { ReactNode } from 'react';
import { Modal } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { Box } from '../layout/Box';
import { CardStyle } from '../layout/styleFragments';
import { Backdrop } from '../overlays/Backdrop';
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
  return (
    <Modal transparent visible={visible} animationType="fade" onRequestClose={onClose} aria-label={label}>
      <Backdrop onPress={onClose} />
      <Panel entering={SlideInDown.duration(250)} style={{ paddingBottom: bottom }}>
        <Box colorMode="light" alignItems="flex-end" p="m">
          <FormattedMessage
            {...dropdownPickerMessages.done}
            color="brightBlue"
            onPress={onClose}
            testID={`${testID}-done-btn`}
          />
        </Box>
        {children}
      </Panel>
    </Modal>
  );
}

/** In a browser window no wider than on the largest phone. */
const Panel = styled(Animated.View)`
  ${CardStyle}
  align-self: center;
  margin-top: auto;
  width: 100%;
  max-width: 430px;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
