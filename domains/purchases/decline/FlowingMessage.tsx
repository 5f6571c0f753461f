import type { ComponentProps, ReactNode } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import type { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';

const joinLines = (part: ReactNode) => (typeof part === 'string' ? part.replace(/\s*\n\s*/g, ' ') : part);

/** The catalogues break some texts for one width of screen. On another they would break twice. */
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
