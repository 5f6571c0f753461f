import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { SlideIn } from '../entry/SlideIn';
import { emptyMessages as messages } from './messages';

/** Says that there are no purchases, or none that match the filter. */
export const Empty = ({ selectedFilter }: { selectedFilter: PurchaseFilter }) => (
  <SlideIn expanded p="m" centered justifyContent="center" testID={`empty-purchases-${selectedFilter}`}>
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
  </SlideIn>
);
