import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { listMessages as messages } from './messages';

export const EmptyList = () => <FormattedMessage {...messages.emptyListText} m="m" />;
