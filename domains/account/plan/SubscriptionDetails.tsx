import { format } from 'date-fns';
import type { ReactNode } from 'react';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { billingMessages as messages } from './messages';
import { StyledSelectableBox } from './StyledSelectableBox';
import { usePlanPrice } from './usePlanPrice';

/** What the plan costs, and when it is paid. */
export function SubscriptionDetails() {
  const today = format(new Date(), 'MM.dd.yyyy');
  return (
    <Box mt="m">
      <StyledSelectableBox onPress={() => {}}>
        <Icon name="Subscription" size={18} />
        <FormattedMessage {...messages.subscriptionDetails} type="BodyBold" expanded />
      </StyledSelectableBox>
      <Line>
        <FormattedMessage {...messages.subscriptionPrice} values={{ price: usePlanPrice() }} />
        <FormattedMessage {...messages.billedMonthly} />
      </Line>
      <Line>
        <FormattedMessage {...messages.nextPayment} />
        <StyledText>{today}</StyledText>
      </Line>
      <Line>
        <FormattedMessage {...messages.lastPayment} />
        <StyledText>{today}</StyledText>
      </Line>
    </Box>
  );
}

const Line = ({ children }: { children: ReactNode }) => (
  <Box horizontal flexWrap="wrap" justifyContent="space-between" gap={8} ph="m" pv="s">
    {children}
  </Box>
);
