import type { ComponentProps } from 'react';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';

export const StrikethroughMessage = (message: ComponentProps<typeof FormattedMessage>) => (
  <FormattedMessage {...message} textDecorationLine="line-through" />
);
