import type { MessageDescriptor } from 'react-intl';

/** The message for a field's error. A form's schema gives each rule the key of its message. */
export const errorMessageOf = (messages: Record<string, MessageDescriptor>, error?: { message?: string }) =>
  error?.message ? messages[error.message] : undefined;
