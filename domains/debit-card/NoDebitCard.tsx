import type { MessageDescriptor } from 'react-intl';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

/** Stands in place of the linked card if there is none, or if it couldn't be fetched. */
export const NoDebitCard = ({ notice }: { notice: MessageDescriptor }) => (
  <Box expanded centered justifyContent="center" p="l" gap={16}>
    <Icon name="CreditCard" size={64} color="forestGreen" />
    <FormattedMessage {...notice} color="darkGrey" center role="status" />
  </Box>
);
