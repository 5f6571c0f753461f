import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AnywhereButton } from '../header/AnywhereButton';
import { messages } from './messages';

interface EmptySearchProps {
  searchText: string;
  /** Starts a purchase with Varbo Anywhere. */
  onPress: () => void;
}

/** Says that the search has found no shop, and offers Varbo Anywhere, which works at any shop. */
export const EmptySearch = ({ searchText, onPress }: EmptySearchProps) => (
  <Box mt="xxxl" testID="empty-retailer-result">
    <FormattedMessage {...messages.opsText} type="Title3Regular" role="heading" mh="m" />
    <FormattedMessage {...messages.cannotFindSearchedStore} values={{ searchText }} color="darkGrey" m="m" />
    <AnywhereButton onAnywhere={onPress} />
  </Box>
);
