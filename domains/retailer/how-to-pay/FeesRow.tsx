import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { DisplayTag } from '@/ui/feedback/DisplayTag';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { useTextValue } from '@/ui/text/TextValue';
import { feesMessages as messages } from './messages';

interface FeesRowProps {
  /** The fee for paying this way at this shop. */
  transactionFee: number;
  /** The usual fee. If it is higher than `transactionFee`, it is shown too, struck through. */
  defaultFee: number;
}

export function FeesRow({ transactionFee, defaultFee }: FeesRowProps) {
  const currency = useSelector(customerCurrencySelector);
  const fee = useTextValue(messages.fee);
  const noFees = useTextValue(messages.noFees);

  return (
    <Box horizontal centered flexWrap="wrap" gap={4} mt="xs" testID="fees-row">
      {(transactionFee > 0 || defaultFee > 0) && (
        <Icon name="CreditCardFilled" width={8} height={6} color="feeTag" testID="credit-card-icon" />
      )}
      {transactionFee < defaultFee && (
        <FormattedMessage
          {...messages.anywhereFee}
          values={{ fee: formatCurrency(currency, defaultFee) }}
          type="Caption"
          color="darkGrey"
          textDecorationLine="line-through"
          // Screen readers would read out the fee, but not that it is struck through.
          aria-hidden
          testID="default-fee"
        />
      )}
      {transactionFee > 0 && (
        <StyledText type="Caption" testID="transaction-fee">
          {`${formatCurrency(currency, transactionFee)} ${fee}`}
        </StyledText>
      )}
      {transactionFee === 0 && <DisplayTag text={noFees} color="feeTag" testID="no-fees-tag" />}
    </Box>
  );
}
