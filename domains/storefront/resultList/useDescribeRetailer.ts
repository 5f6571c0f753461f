import { useSelector } from 'react-redux';
import { useGetRewardsValue } from '@/domains/enable-card/useGetRewardsValue';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';

/** Returns what a row of results shows about a shop, for the storefront tab that the customer comes from. */
export function useDescribeRetailer() {
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const { getRewardsValue } = useGetRewardsValue({ currentStore });
  return (retailer: Retailer) => {
    const { id, departmentId, companyName, logos, vouchers, fees, dynamicRewards } = retailer;
    return {
      name: companyName,
      logo: logos?.main,
      voucherValue: vouchers?.[0]?.value,
      rewardsValue: dynamicRewards?.[currentStore] && getRewardsValue(retailer),
      feeValue: fees?.[currentStore],
      testIdSuffix: departmentId === undefined ? `${id}` : `${id}-${departmentId}`,
    };
  };
}
