import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { MINIMUM_SPEND_AMOUNT_FOR_BNPL, MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS } from '@/shared/config/constants';
import { formatCurrency } from '@/shared/domain/money';
import { customerAvailableToSpendSelector, customerCurrencySelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { findWaysToPay, retailerPurchaseUnlockProductSelector } from '@/state/spend/products/selectors';
import { currentRetailerSelector, retailerSelector } from '@/state/spend/retailer/selectors';
import { isChannelInStoreSelector } from '@/state/spend/unlock/selectors';
import type { ExpandedContent } from '../products/ExpandedContent';
import { FeeInfo } from '../products/FeeInfo';
import { monthsChart, weeksChart } from '../products/loanCharts';
import { PayNowTabInfo } from '../products/PayNowTabInfo';
import { useSpendLimit } from '../products/useSpendLimit';
import { offerOf, useGetRewardsValue } from '../useGetRewardsValue';
import { paymentMessages as messages } from './messages';

/** What the customer reads about the way to pay that they have chosen, or that the card is enabled for. */
export function useProductContent(testID: string): ComponentProps<typeof ExpandedContent> {
  const product = useSelector(retailerPurchaseUnlockProductSelector);
  const currency = useSelector(customerCurrencySelector);
  const availableToSpend = useSelector(customerAvailableToSpendSelector);
  const retailer = useSelector(currentRetailerSelector);
  const fetched = useSelector(retailerSelector);
  const payNowLimit = useSpendLimit({ payNow: true });
  const isInStore = useSelector(isChannelInStoreSelector);
  const { getRewardsValue } = useGetRewardsValue({
    currentStore: isInStore ? StoresEnum.INSTORE : StoresEnum.ONLINE,
  });
  // When a customer returns to an enabled card, `retailer` may have no offer. Then the shop's fetched record has it.
  const offer = retailer?.dynamicRewards || !fetched ? retailer : offerOf(fetched);
  const loan = {
    spendLimit: formatCurrency(currency, availableToSpend),
    tabInfo: <FeeInfo product={product} />,
  };

  const { over6Weeks, over3Months } = findWaysToPay(product ? [product] : []);
  if (over6Weeks) {
    const chart = weeksChart(over6Weeks.downPayment);
    return {
      ...loan,
      icon: 'PayOver6CalendarSelected',
      title: messages.payOverSix,
      description: messages.payOverSixDescription,
      downPayment: chart.instalments.fractions[0],
      spendMinimumLimit: MINIMUM_SPEND_AMOUNT_FOR_BNPL,
      loanChartData: chart,
      testID: `${testID}-pay-over-six`,
    };
  }
  if (over3Months) {
    return {
      ...loan,
      icon: 'PayOver3CalendarSelected',
      title: messages.payOverThree,
      description: messages.payOverThreeDescription,
      spendMinimumLimit: MINIMUM_SPEND_AMOUNT_OVER_3_MONTHS,
      loanChartData: monthsChart(),
      testID: `${testID}-pay-over-three`,
    };
  }
  return {
    icon: 'PayNowCalendarNowSelected',
    title: messages.payInOne,
    description: messages.payInOneDescription,
    spendLimit: payNowLimit,
    tabInfo: <PayNowTabInfo rewardsPercentage={getRewardsValue(offer ?? {})} testID={testID} />,
    testID: `${testID}-pay-in-one`,
  };
}
