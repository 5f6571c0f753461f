import { MINIMUM_SPEND_AMOUNT_FOR_BNPL } from '@/shared/config/constants';
import { FeeInfo } from './FeeInfo';
import { weeksChart } from './loanCharts';
import { tabMessages as messages } from './messages';
import { ProductTab, type ProductTabProps } from './ProductTab';
import { useSpendLimit } from './useSpendLimit';

export function PayOver6WeeksTab(tab: ProductTabProps) {
  const chart = weeksChart(tab.product?.downPayment);
  return (
    <ProductTab
      {...tab}
      icon="PayOver6Calendar"
      expandedIcon="PayOver6CalendarSelected"
      title={messages.payOver6Weeks}
      spendLimit={useSpendLimit({ payNow: false })}
      spendMinimumLimit={MINIMUM_SPEND_AMOUNT_FOR_BNPL}
      tabInfo={<FeeInfo product={tab.product} />}
      description={messages.payOver6WeeksDescription}
      downPayment={chart.instalments.fractions[0]}
      loanChartData={chart}
    />
  );
}
