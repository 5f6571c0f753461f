import styled from 'styled-components/native';
import { PillButton } from '@/ui/controls/PillButton';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { entryMessages as messages } from './messages';

/** Stands in the corner of a row, not within it: a button can't hold another. */
export const SnoozeButton = ({ onPress }: { onPress: () => void }) => (
  <PillButton
    title={messages.snoozeMe}
    size="tiny"
    colorMode="light"
    border
    borderWidth={1}
    contentProps={{ mh: 's' }}
    onPress={onPress}
    testID="snooze-me"
  />
);

/** As high as the button, however large its letters are. */
export const SnoozeButtonRoom = () => (
  <Room>
    <StyledText type="CaptionSmallBold"> </StyledText>
  </Room>
);

const Room = styled(Box)`
  min-height: 22px;
  margin-top: 8px;
  padding: 1px 0;
`;
