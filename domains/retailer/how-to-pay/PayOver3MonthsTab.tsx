import { useSelector } from 'react-redux';
import { LoanPaymentChart } from '@/domains/enable-card/products/LoanPaymentChart';
import { monthsChart } from '@/domains/enable-card/products/loanCharts';
import { MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS } from '@/shared/config/constants';
import type { RootState } from '@/state/rootState';
import { productTransactionFeeSelector } from '@/state/spend/products/selectors';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AmountRange } from './AmountRange';
import { FeesRow } from './FeesRow';
import { payOver3MonthsMessages as messages } from './messages';
import { ProductTab, type ProductTabProps } from './ProductTab';

export function PayOver3MonthsTab(tab: ProductTabProps) {
  const { product, testID } = tab;
  const fee = useSelector((state: RootState) => productTransactionFeeSelector(state, product));
  const chart = monthsChart(product.downPayment);

  return (
    <ProductTab
      {...tab}
      unavailable={{ title: messages.payOver3Months, reason: messages.unavailable }}
      description={
        <>
          <FormattedMessage {...messages.payOver3Months} type="Title3" testID={`${testID}-title`} />
          <AmountRange
            message={messages.subtitle}
            smallest={MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS}
            testID={`${testID}-subtitle`}
          />
          <FeesRow transactionFee={fee} defaultFee={0} />
        </>
      }
    >
      <Box ph="m" gap={16}>
        <FormattedMessage
          {...messages.payFractionNow}
          values={{ amount: `${chart.instalments.fractions[0]}%` }}
          type="Subheadline"
          testID={`${testID}-description`}
        />
        <LoanPaymentChart
          product={chart}
          lineColor="darkGrey"
          markColor="emeraldGreen"
          textColor="slate"
          testID={`${testID}-payment-chart`}
        />
      </Box>
    </ProductTab>
  );
}
