import { MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS } from '@/shared/config/constants';
import { FeeInfo } from './FeeInfo';
import { monthsChart } from './loanCharts';
import { tabMessages as messages } from './messages';
import { ProductTab, type ProductTabProps } from './ProductTab';
import { useSpendLimit } from './useSpendLimit';

export const PayOver3monthsTab = (tab: ProductTabProps) => (
  <ProductTab
    {...tab}
    icon="PayOver3Calendar"
    expandedIcon="PayOver3CalendarSelected"
    title={messages.payOver3Months}
    spendLimit={useSpendLimit({ payNow: false })}
    spendMinimumLimit={MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS}
    tabInfo={<FeeInfo product={tab.product} />}
    description={messages.payOver3MonthsDescription}
    loanChartData={monthsChart()}
  />
);
