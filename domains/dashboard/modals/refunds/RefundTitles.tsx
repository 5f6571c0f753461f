import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { formatCurrency, sumAmounts } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import type { UnmatchedRefund } from '@/state/customer/types';
import { LegacyStyledText } from '@/ui/text/LegacyStyledText';
import { LegacyFormattedMessage } from './LegacyFormattedMessage';
import { refundMessages as messages } from './messages';

interface RefundTitlesProps {
  /** The refunds that have found their purchase. */
  lastScreenUnMatchRefunds: UnmatchedRefund[];
  /** Missing on the last screen, which shows all refunds that have found their purchase. */
  displayedRefund?: UnmatchedRefund;
}

export function RefundTitles({ lastScreenUnMatchRefunds, displayedRefund }: RefundTitlesProps) {
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  const total = sumAmounts(lastScreenUnMatchRefunds.map(({ amount }) => amount));
  const title = displayedRefund
    ? formatMessage(messages.returnText, {
        retailer: displayedRefund.retailer,
        amount: formatCurrency(displayedRefund.currency, displayedRefund.amount),
      })
    : formatMessage(messages.returnsText, { amount: formatCurrency(currency, total) });
  return (
    <>
      <LegacyStyledText type="H3" center mb="xs" role="heading">
        {title}
      </LegacyStyledText>
      <LegacyFormattedMessage
        {...(displayedRefund ? messages.whereUnMatchToGo : messages.checkConfirmReturn)}
        type="psmall"
        center
      />
    </>
  );
}
