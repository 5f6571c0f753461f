import type { MessageDescriptor } from 'react-intl';

interface Message {
  id: string;
  defaultMessage: string;
}

/** What a screen says, by name. The texts are compiled with the app, and a catalogue can word them otherwise. */
export const defineMessages = <Name extends string>(
  messages: Record<Name, Message>,
): Readonly<Record<Name, Omit<MessageDescriptor, 'defaultMessage'>>> => messages;
