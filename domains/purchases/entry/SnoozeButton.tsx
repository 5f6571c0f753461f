import styled from 'styled-components/native';
import { PillButton } from '@/ui/controls/PillButton';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { entryMessages as messages } from './messages';

/** Lies over the corner of a row instead of inside it, because the row is a button too and can't contain another. */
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

/** Keeps room for the `SnoozeButton` in the row, and is as high as the button at any text size. */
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
