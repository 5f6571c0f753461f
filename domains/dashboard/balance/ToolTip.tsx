import type { ComponentProps } from 'react';
import { type MessageDescriptor, useIntl } from 'react-intl';
import { ToolTip as KitToolTip } from '@/ui/overlays/tooltips/ToolTip';

interface ToolTipProps extends ComponentProps<typeof KitToolTip> {
  titleMessage?: MessageDescriptor;
  textMessage?: MessageDescriptor;
}

/** The shared tooltip, with its texts given as messages to translate. */
export function ToolTip({ titleMessage, textMessage, ...toolTip }: ToolTipProps) {
  const { formatMessage } = useIntl();
  const format = (message?: MessageDescriptor) => (message ? formatMessage(message) : null);
  return <KitToolTip title={format(titleMessage)} text={format(textMessage)} {...toolTip} />;
}
