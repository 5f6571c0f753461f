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

/** What a purchase may cost that is paid over time. */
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
