import { useIntl } from 'react-intl';
import { formatCurrency, sumAmounts } from '@/shared/domain/money';
import { LegacyStyledText } from '@/shared/ui/text/LegacyStyledText';
import type { UnmatchedRefund } from '@/state/customer/types';
import { LegacyFormattedMessage } from './LegacyFormattedMessage';
import { refundMessages as messages } from './messages';

interface RefundTitlesProps {
  /** The refunds that have found their purchase. */
  lastScreenUnMatchRefunds: UnmatchedRefund[];
  displayedRefund?: UnmatchedRefund;
  isLastScreen: boolean;
}

export function RefundTitles({ lastScreenUnMatchRefunds, displayedRefund, isLastScreen }: RefundTitlesProps) {
  const { formatMessage } = useIntl();
  const total = sumAmounts(lastScreenUnMatchRefunds.map(({ amount }) => amount));
  const title = isLastScreen
    ? formatMessage(messages.returnsText, {
        amount: formatCurrency(lastScreenUnMatchRefunds[0]?.currency, total),
      })
    : formatMessage(messages.returnText, {
        retailer: displayedRefund?.retailer,
        amount: formatCurrency(displayedRefund?.currency, displayedRefund?.amount),
      });
  return (
    <>
      <LegacyStyledText type="H3" center mb="xs" role="heading">
        {title}
      </LegacyStyledText>
      <LegacyFormattedMessage
        {...(isLastScreen ? messages.checkConfirmReturn : messages.whereUnMatchToGo)}
        type="psmall"
        center
      />
    </>
  );
}
