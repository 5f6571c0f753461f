import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

export const ReminderTitle = (title: MessageDescriptor) => (
  <FormattedMessage {...title} type="Title2" role="heading" mb="m" />
);

export const ReminderText = (text: ComponentProps<typeof FormattedMessage>) => (
  <FormattedMessage mb="m" {...text} type="Caption" />
);
