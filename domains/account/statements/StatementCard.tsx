import { format } from 'date-fns';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { readDate } from '@/shared/domain/dates';
import { formatCurrency, formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { customerCurrencySelector, customerNameSelector } from '@/state/customer/selectors';
import type { AnnualStatement } from '@/state/spend/statements/types';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { TabShadowStyle } from '@/ui/layout/styleFragments';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { messages } from './messages';
import { StatementRow } from './StatementRow';
import {
  formatPeriod,
  LIMIT_DATE_FORMAT,
  REGISTRATION_DATE_FORMAT,
  type StatementPeriod,
} from './statementDates';

interface StatementCardProps {
  statement: AnnualStatement;
  onPress: (period: StatementPeriod) => void;
}

export function StatementCard({ statement, onPress }: StatementCardProps) {
  const { startDate, endDate, accountOpened, creditLimit, interestPaid, rewardsEarned, fees } = statement;
  const currency = useSelector(customerCurrencySelector);
  const { fullName } = useSelector(customerNameSelector);
  const limitDate = format(readDate(endDate), LIMIT_DATE_FORMAT);

  return (
    <Box pt="m">
      <Period>
        <StyledText type="BodyBold" center role="heading" aria-level={2} testID="statement-period-title">
          {formatPeriod(statement)}
        </StyledText>
      </Period>
      <Body testID="statement-container">
        <Box horizontal justifyContent="space-between" gap={16} mb="s">
          <Box flexShrink={1}>
            <FormattedMessage {...messages.accountOpened} type="CaptionBold" />
            <StyledText type="Caption">
              {format(readDate(accountOpened), REGISTRATION_DATE_FORMAT)}
            </StyledText>
          </Box>
          <Box flexShrink={1} alignItems="flex-end">
            <FormattedMessage {...messages.accountHolder} type="CaptionBold" />
            <StyledText type="Caption" textAlign="right">
              {fullName}
            </StyledText>
          </Box>
        </Box>
        <StatementRow
          label={messages.creditLimit}
          value={formatCurrencyAsWholeNumber(currency, creditLimit)}
          testID="credit-limit"
        >
          <FormattedMessage
            {...messages.onDate}
            values={{ date: limitDate }}
            type="CaptionSmall"
            color="darkGrey"
          />
        </StatementRow>
        <StatementRow
          label={messages.interestPaid}
          value={formatCurrency(currency, interestPaid)}
          testID="interest-paid"
        />
        <StatementRow
          label={messages.rewardsEarned}
          // Rewards come in pence or cents, the other amounts in pounds, euros or dollars.
          value={formatCurrency(currency, (rewardsEarned ?? 0) / 100)}
          testID="rewards-earned"
        />
        <StatementRow label={messages.varboFees} value={formatCurrency(currency, fees)} testID="varbo-fees" />
      </Body>
      <Button
        title={messages.seePurchases}
        variant="secondary"
        onPress={() => onPress({ startDate, endDate })}
        mt="l"
        mh="m"
        testID="see-purchases-button"
      />
    </Box>
  );
}

const Period = styled(Box).attrs({ colorMode: 'light', p: 'm', zIndex: 1 })`
  ${TabShadowStyle}
`;

const Body = styled(Box).attrs({ ph: 'l', pv: 'm', gap: 16 })`
  background-color: ${({ theme }) => theme.colors.lightGrey};
`;
