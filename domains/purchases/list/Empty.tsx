import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useSlideIn } from '../entry/useSlideIn';
import { emptyMessages as messages } from './messages';

/** Says that there are no purchases, or none that match the filter. */
export function Empty({ selectedFilter }: { selectedFilter: PurchaseFilter }) {
  const slideIn = useSlideIn();
  return (
    <AnimatedBox
      expanded
      p="m"
      centered
      justifyContent="center"
      {...slideIn}
      testID={`empty-purchases-${selectedFilter}`}
    >
      {selectedFilter === PurchaseFilter.ALL ? (
        <FormattedMessage {...messages.title} type="Title2Regular" color="darkGrey" center />
      ) : (
        <Box>
          <FormattedMessage
            {...messages.titleFilter}
            values={{ filter: selectedFilter }}
            color="darkGrey"
            center
          />
          <FormattedMessage {...messages.descriptionFilter} color="darkGrey" center />
        </Box>
      )}
    </AnimatedBox>
  );
}
