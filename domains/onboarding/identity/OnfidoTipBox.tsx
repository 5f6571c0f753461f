import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { tipMessages as messages } from './messages';
import { TipBox } from './TipBox';

const LINES = {
  firstTry: [
    { icon: 'ID', line: messages.firstTryLine1 },
    { icon: 'SegmentedBox', line: messages.firstTryLine2 },
    { icon: 'IDWithBorder', line: messages.firstTryLine3 },
    { icon: 'Sun', line: messages.firstTryLine4 },
  ],
  secondTry: [
    { icon: 'ID', line: messages.secondTryLine1 },
    { icon: 'SegmentedBox', line: messages.secondTryLine2 },
    { icon: 'IDWithBorder', line: messages.secondTryLine3 },
    { icon: 'Sun', line: messages.secondTryLine4 },
  ],
} as const;

/** Tips for photographing a document, worded for the first try and for one after a failed check. */
export const OnfidoTipBox = ({ variant }: { variant: keyof typeof LINES }) => (
  <Box role="list" alignSelf="stretch">
    {LINES[variant].map(({ icon, line }) => (
      <TipBox key={line.id}>
        <Icon name={icon} mr="m" />
        <FormattedMessage {...line} expanded />
      </TipBox>
    ))}
  </Box>
);
