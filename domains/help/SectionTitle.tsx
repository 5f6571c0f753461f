import type { MessageDescriptor } from 'react-intl';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

export const SectionTitle = (title: MessageDescriptor) => (
  <FormattedMessage {...title} type="Title3" role="heading" mh="m" mt="l" mb="m" />
);
