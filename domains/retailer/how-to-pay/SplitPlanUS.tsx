import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AutoBillingNote } from './AutoBillingNote';
import { splitNowMessages as messages } from './messages';
import { PaymentChartUS } from './PaymentChartUS';

/** Shows how much of a purchase is paid when, and on which terms. */
export const SplitPlanUS = ({ selected }: { selected: boolean }) => (
  <Box ph="m" gap={16}>
    <PaymentChartUS selected={selected} testId="split-now-payment-chart-us" />
    <AutoBillingNote />
    <FormattedMessage
      {...messages.VEZLoanAgreement}
      type="Caption"
      color="darkGrey"
      testID="split-now-tab-fineprint"
    />
  </Box>
);
