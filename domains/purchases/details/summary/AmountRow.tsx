import type { ComponentProps } from 'react';
import type { MessageDescriptor } from 'react-intl';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { SummaryRow } from './summaryBoxes';

interface AmountRowProps extends Pick<ComponentProps<typeof FormattedCurrency>, 'amount' | 'currency'> {
  label: MessageDescriptor;
  isBold?: boolean;
  testID: string;
}

export const AmountRow = ({ label, isBold = false, ...amount }: AmountRowProps) => (
  <SummaryRow>
    <FormattedMessage {...label} type={isBold ? 'CaptionBold' : 'Caption'} />
    <FormattedCurrency {...amount} type={isBold ? 'BodyBold' : 'Body'} />
  </SummaryRow>
);
