import type { ComponentProps } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { LegacyStyledText } from '@/ui/text/LegacyStyledText';

interface LegacyFormattedMessageProps
  extends Omit<ComponentProps<typeof LegacyStyledText>, 'id' | 'children'>,
    MessageDescriptor {
  values?: Record<string, string>;
}

/** A translated message in the text style of the older screens. */
export function LegacyFormattedMessage({
  id,
  defaultMessage,
  description,
  values,
  ...text
}: LegacyFormattedMessageProps) {
  const { formatMessage } = useIntl();
  const message: MessageDescriptor = { id, defaultMessage, description };
  return <LegacyStyledText {...text}>{formatMessage(message, values)}</LegacyStyledText>;
}
