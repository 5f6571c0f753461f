import { useIntl } from 'react-intl';
import { IconBlock } from '@/domains/purchases/entry/entryBoxes';
import { TOTAL_INSTALMENTS_AMOUNT } from '@/shared/domain/instalments';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { listMessages as messages } from './messages';

const MARKS = Array.from({ length: TOTAL_INSTALMENTS_AMOUNT }, (_, index) => index);

interface InstalmentsPaidProgressProps {
  /** Which instalment of its purchase this is, counted from 0. */
  currentInstalment: number;
  /** How many instalments of the purchase are paid. Some before this one may still be open. */
  settledInstalments: number;
}

/** Shows which instalment of its purchase this is, and how many of them are paid. */
export function InstalmentsPaidProgress({
  currentInstalment,
  settledInstalments,
}: InstalmentsPaidProgressProps) {
  const { formatMessage } = useIntl();
  const label = formatMessage(messages.progress, {
    number: currentInstalment + 1,
    total: TOTAL_INSTALMENTS_AMOUNT,
    paid: settledInstalments,
  });
  return (
    <Box horizontal centered gap={5} role="img" aria-label={label} collapsable={false}>
      {MARKS.map((index) =>
        index < settledInstalments ? (
          <IconBlock key={index} testID="icon-checkcircle">
            <Icon name="CheckMarkCircle" color="green" colorMode="light" size={16} />
          </IconBlock>
        ) : (
          <Icon
            key={index}
            name={index === currentInstalment ? 'ClockFilledRight' : 'ClockRight'}
            size={18}
          />
        ),
      )}
    </Box>
  );
}
