import type { ComponentProps } from 'react';
import { FormattedMessage } from './FormattedMessage';

export const CenteredFormattedMessage = (props: ComponentProps<typeof FormattedMessage>) => (
  <FormattedMessage {...props} center />
);
