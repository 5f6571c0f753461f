import type { MessageDescriptor } from 'react-intl';

/** What to say of a field. A form's schema names the message of each rule by its key. */
export const errorMessageOf = (messages: Record<string, MessageDescriptor>, error?: { message?: string }) =>
  error?.message ? messages[error.message] : undefined;
