import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AnywhereButton } from '../header/AnywhereButton';
import { messages } from './messages';

interface EmptySearchProps {
  searchText: string;
  /** Leads to a purchase anywhere. */
  onPress: () => void;
}

/** The search has found no shop. The customer can buy there all the same, with Varbo Anywhere. */
export const EmptySearch = ({ searchText, onPress }: EmptySearchProps) => (
  <Box mt="xxxl" testID="empty-retailer-result">
    <FormattedMessage {...messages.opsText} type="Title3Regular" role="heading" mh="m" />
    <FormattedMessage {...messages.cannotFindSearchedStore} values={{ searchText }} color="darkGrey" m="m" />
    <AnywhereButton onAnywhere={onPress} />
  </Box>
);
