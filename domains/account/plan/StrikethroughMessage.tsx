import type { ComponentProps } from 'react';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

export const StrikethroughMessage = (message: ComponentProps<typeof FormattedMessage>) => (
  <FormattedMessage {...message} textDecorationLine="line-through" />
);
