import type { MessageDescriptor } from 'react-intl';

interface Message {
  id: string;
  defaultMessage: string;
}

/**
 * The messages of a screen, by name. Their type hides `defaultMessage`: the build replaces that text with its parsed
 * form, so code can't use it as a string.
 */
export const defineMessages = <Name extends string>(
  messages: Record<Name, Message>,
): Readonly<Record<Name, Omit<MessageDescriptor, 'defaultMessage'>>> => messages;
