import { useSelector } from 'react-redux';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { useGetRewardsValue } from '../useGetRewardsValue';
import { tabMessages as messages } from './messages';
import { PayNowTabInfo } from './PayNowTabInfo';
import { ProductTab, type ProductTabProps } from './ProductTab';
import { useSpendLimit } from './useSpendLimit';

type PayNowTabProps = ProductTabProps & Pick<ECJParams, 'dynamicRewards' | 'retailerStoreType'>;

export function PayNowTab({ dynamicRewards, retailerStoreType, ...tab }: PayNowTabProps) {
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  const rewards = getRewardsValue({ dynamicRewards, storeType: retailerStoreType });
  return (
    <ProductTab
      {...tab}
      icon="PayNowCalendar"
      expandedIcon="PayNowCalendarNowSelected"
      title={messages.payNow}
      spendLimit={useSpendLimit({ payNow: true })}
      tabInfo={<PayNowTabInfo rewardsPercentage={rewards} testID={tab.testID} />}
      description={messages.fullAmountTaken}
    />
  );
}
