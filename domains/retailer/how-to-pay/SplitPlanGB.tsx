import { LoanPaymentChart } from '@/domains/enable-card/products/LoanPaymentChart';
import { weeksChart } from '@/domains/enable-card/products/loanCharts';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { splitNowMessages as messages } from './messages';

/** Shows how much of a purchase is paid when. */
export function SplitPlanGB({ downPayment }: Pick<PurchaseProduct, 'downPayment'>) {
  const chart = weeksChart(downPayment);
  return (
    <Box ph="m" gap={16}>
      <FormattedMessage
        {...messages.paymentPlanDescription}
        values={{ downPaymentAmount: chart.instalments.fractions[0] }}
        type="Subheadline"
        testID="split-now-tab-chart-header"
      />
      <LoanPaymentChart
        product={chart}
        lineColor="darkGrey"
        markColor="emeraldGreen"
        textColor="slate"
        testID="split-now-payment-chart"
      />
    </Box>
  );
}
