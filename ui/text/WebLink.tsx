import type { ComponentProps } from 'react';
import { useCountry } from '@/state/app/useCountry';
import { FormattedMessage } from './FormattedMessage';

interface WebLinkProps extends Omit<ComponentProps<typeof FormattedMessage>, 'onPress'> {
  /** One of `WebURLS`. The link opens the page for the customer's country. */
  url: string;
}

/** A link inside a sentence. */
export function WebLink({ url, ...message }: WebLinkProps) {
  const { openLinkCallback } = useCountry();
  return (
    <FormattedMessage
      color="brightBlue"
      textDecorationLine="underline"
      {...message}
      onPress={openLinkCallback(url)}
    />
  );
}
