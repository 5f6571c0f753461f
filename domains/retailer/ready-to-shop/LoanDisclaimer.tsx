import { useSelector } from 'react-redux';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { customerCurrencySelector, customerDownPaymentSelector } from '@/state/customer/selectors';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { noteMessages as messages } from './messages';

/** Explains with an example that a US loan is only as high as the price of the purchase. */
export function LoanDisclaimer() {
  const currency = useSelector(customerCurrencySelector);
  const { exampleAmount } = useSelector(customerDownPaymentSelector);
  const price = formatCurrencyAsWholeNumber(currency, exampleAmount);
  return (
    <CenteredFormattedMessage
      {...messages.loanDisclaimerForUs}
      values={{ exampleAmount: price, firstInstalmentAmount: price }}
      type="CaptionBold"
      color="darkGrey"
      mt="s"
      mb="m"
      testID="vez-loan-disclaimer"
    />
  );
}
