import { type IntlShape, type MessageDescriptor, useIntl } from 'react-intl';

/** What titles, labels and descriptions are given as: a plain text, a message without placeholders, or nothing. */
export type TextValue = string | MessageDescriptor | undefined;

/** Does the same as `useTextValue`, for handlers and callbacks, where hooks can't be called. */
export function TextValueWithIntl(value: TextValue, formatMessage: IntlShape['formatMessage']) {
  return typeof value === 'object' ? formatMessage(value) : value;
}

/** The text to draw. A hook, since it follows the locale of the message provider. */
export const useTextValue = (value: TextValue) => TextValueWithIntl(value, useIntl().formatMessage);
