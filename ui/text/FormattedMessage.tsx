import type { ComponentProps, ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { StyledText } from './StyledText';

interface FormattedMessageProps
  extends Omit<ComponentProps<typeof StyledText>, 'id' | 'children'>,
    MessageDescriptor {
  /** What stands in for the placeholders. An element, such as a link, is drawn inside the sentence. */
  values?: Record<string, ReactNode>;
}

/** Draws a message in the app's locale: `<FormattedMessage {...messages.title} type="Title1" />` */
export function FormattedMessage({
  id,
  defaultMessage,
  description,
  values,
  ...text
}: FormattedMessageProps) {
  const { formatMessage } = useIntl();
  const message: MessageDescriptor = { id, defaultMessage, description };
  return <StyledText {...text}>{formatMessage(message, values)}</StyledText>;
}
