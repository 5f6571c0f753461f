import type { MessageDescriptor } from 'react-intl';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { StyledText } from '@/ui/text/StyledText';
import { ListItem } from '../getStarted/ListItem';

interface SpendItemProps {
  spend: CustomerSpend;
  title: MessageDescriptor;
}

/** The credit that the customer has got already. */
export function SpendItem({ spend, title }: SpendItemProps) {
  const availableToSpend = (
    <StyledText type="BodyBold" color="forestGreen">
      {formatCurrencyAsWholeNumber(spend.currency, spend.availableToSpend)}
    </StyledText>
  );
  return <ListItem accented title={title} titleValues={{ values: { availableToSpend } }} />;
}
