import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { formatCurrency } from '@/shared/domain/money';
import {
  totalOutstandingBalanceSelector,
  totalOverdueAmountSelector,
} from '@/state/customer/purchaseSelectors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Box } from '@/ui/layout/Box';
import { ShadowStyle } from '@/ui/layout/styleFragments';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { balanceMessages as messages } from './messages';

/** All that is owed, and how much of it is overdue. */
export function PaymentsCalendarOutstandingBalance() {
  const currency = useSelector(customerCurrencySelector);
  const balance = useSelector(totalOutstandingBalanceSelector);
  const overdue = useSelector(totalOverdueAmountSelector);
  return (
    <Frame testID="outstanding-balance-container">
      <FormattedMessage
        {...messages.yourBalance}
        values={{ amount: formatCurrency(currency, balance) }}
        type="BodyBold"
      />
      {Boolean(overdue) && (
        <FormattedMessage
          {...messages.yourOverdue}
          values={{
            amount: (
              <FormattedCurrency
                key="amount"
                currency={currency}
                amount={overdue}
                type="CaptionBold"
                color="errorRed"
              />
            ),
          }}
          type="Caption"
          color="errorRed"
          mt="s"
          testID="overdue-copy"
        />
      )}
    </Frame>
  );
}

const Frame = styled(Box).attrs({ colorMode: 'light', p: 'm', mb: 'm', borderRadius: 12 })`
  ${ShadowStyle}
  border: 1px solid ${({ theme }) => theme.colors.lightGrey};
`;
