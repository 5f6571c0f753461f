import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { useSpendLimit } from '@/domains/enable-card/products/useSpendLimit';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { FormattedMessage } from '@/ui/text/FormattedMessage';

interface AmountRangeProps {
  message: MessageDescriptor;
  /** In whole pounds, euros or dollars. */
  smallest: number;
  testID: string;
}

/** Says how much a purchase may cost if it is paid in instalments. */
export function AmountRange({ message, smallest, testID }: AmountRangeProps) {
  const currency = useSelector(customerCurrencySelector);
  const amount = useSpendLimit({ payNow: false });
  const minimum = formatCurrencyAsWholeNumber(currency, smallest);
  return (
    <FormattedMessage
      {...message}
      values={{ amount, minimum }}
      type="Caption"
      color="darkGrey"
      testID={testID}
    />
  );
}
