import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { StyledText } from './StyledText';

interface StyledFormattedDateProps extends Omit<ComponentProps<typeof StyledText>, 'children'> {
  value: Date | string | number;
  year?: '2-digit' | 'numeric';
}

/** 17/12/26, or 12/17/26 in the United States. */
export function StyledFormattedDate({ value, year = '2-digit', ...text }: StyledFormattedDateProps) {
  const { formatDate } = useIntl();
  return <StyledText {...text}>{formatDate(value, { day: '2-digit', month: '2-digit', year })}</StyledText>;
}
