import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { planMessages as messages } from './messages';
import { PaymentDetails } from './PaymentDetails';
import { StrikethroughMessage } from './StrikethroughMessage';
import { SubscriptionDetails } from './SubscriptionDetails';
import { usePlanPrice } from './usePlanPrice';
import { VarboSummitFeatures } from './VarboSummitFeatures';

/** Presents the monthly plan. Nothing here starts, changes or ends one. */
export function SubscriptionDetailsScreen() {
  return (
    <ScreenBox colorMode="light" expanded>
      <ScrollableBox showsVerticalScrollIndicator={false} insetBottomEnabled>
        <Box horizontal centered gap={12} mh="m" mt="m">
          <Icon name="VarboLogoV" color="green" colorMode="dark" width={21} height={32} />
          <FormattedMessage {...messages.varboSummit} type="Title3" role="heading" />
        </Box>
        <FormattedMessage {...messages.welcome} mh="m" mv="m" />
        <Box horizontal centered flexWrap="wrap" gap={8} mh="m">
          <StrikethroughMessage {...messages.paymentAmount} values={{ paymentAmount: usePlanPrice() }} />
          <FormattedMessage {...messages.free} type="BodyBold" />
        </Box>
        <VarboSummitFeatures />
        <SubscriptionDetails />
        <PaymentDetails />
      </ScrollableBox>
    </ScreenBox>
  );
}
