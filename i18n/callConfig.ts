import { type ReactNode, useLayoutEffect } from 'react';
import { type IntlShape, type MessageDescriptor, useIntl } from 'react-intl';

/** Lets code outside the view tree say things in the customer's language. */
export const callConfig = {
  /** The message provider's formatter. Missing until the provider has been rendered. */
  intl: undefined as IntlShape | undefined,

  /** Gives an empty text while there is no formatter. */
  formatMessage(message: MessageDescriptor, values?: Record<string, string | number>): string {
    return callConfig.intl?.formatMessage(message, values) ?? '';
  },
};

/** Keeps `callConfig.intl` up to date. It has to stand inside the message provider and around the app. */
export function MessageBridge({ children }: { children: ReactNode }) {
  const intl = useIntl();
  useLayoutEffect(() => {
    callConfig.intl = intl;
  }, [intl]);
  return children;
}
