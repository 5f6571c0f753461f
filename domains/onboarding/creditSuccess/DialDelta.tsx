import { DeltaArrow } from '@/ui/icons/DeltaArrow';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface DialDeltaProps {
  delta: number;
  /** The change as the customer reads it, without its sign. */
  amount?: string;
}

/** Shows by how much the value has risen or fallen. If it hasn't changed, the line is empty but keeps its height. */
export function DialDelta({ delta, amount }: DialDeltaProps) {
  const color = delta < 0 ? 'errorRed' : 'emeraldGreen';
  return (
    <Box horizontal centered mt="xs" minHeight={16}>
      {delta !== 0 && (
        <>
          <DeltaArrow mr="xs" $negative={delta < 0} color={color} />
          <FormattedMessage
            {...messages.byAmount}
            values={{ amount }}
            type="Caption"
            color={color}
            maxFontSizeMultiplier={1.4}
          />
        </>
      )}
    </Box>
  );
}
