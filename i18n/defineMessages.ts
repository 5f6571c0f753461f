import type { MessageDescriptor } from 'react-intl';

interface Message {
  id: string;
  defaultMessage: string;
}

/** The messages of a screen, by name. Their type hides `defaultMessage`, because the build parses that text. */
export const defineMessages = <Name extends string>(
  messages: Record<Name, Message>,
): Readonly<Record<Name, Omit<MessageDescriptor, 'defaultMessage'>>> => messages;
