import { useSelector } from 'react-redux';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { customerCurrencySelector, customerDownPaymentSelector } from '@/state/customer/selectors';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { noteMessages as messages } from './messages';

/** The loan of a US purchase is as high as its price, which an example shows. */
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
