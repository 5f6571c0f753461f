import type { ComponentProps, ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';

const joinLines = (part: ReactNode) => (typeof part === 'string' ? part.replace(/\s*\n\s*/g, ' ') : part);

/** Leaves out the line breaks that some texts in the catalogues have: they only fit one width of screen. */
export function FlowingMessage({
  id,
  defaultMessage,
  description,
  values,
  ...text
}: ComponentProps<typeof FormattedMessage>) {
  const { formatMessage } = useIntl();
  const message: MessageDescriptor = { id, defaultMessage, description };
  const parts = [formatMessage(message, values)].flat();
  return <StyledText {...text}>{parts.map(joinLines)}</StyledText>;
}
