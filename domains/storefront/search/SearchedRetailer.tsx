import { memo } from 'react';
import { useSelector } from 'react-redux';
import { type ECJParams, toECJParams } from '@/shared/domain/ecjParams';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { RetailerResultsItem } from '../resultList/RetailerResultsItem';
import { useDescribeRetailer } from '../resultList/useDescribeRetailer';

interface SearchedRetailerProps {
  retailer: Retailer;
  /** The row's place in its section, from 0. */
  position: number;
  /** What was searched for. Missing where the shop comes from an earlier search. */
  searchTerm?: string;
  goToRetailer: (retailer: ECJParams) => void;
  testIdPrefix: string;
}

/** A row of the search screen. It has no logo, and mentions the fee only when there is none. */
export const SearchedRetailer = memo(function SearchedRetailer({
  retailer,
  position,
  searchTerm,
  goToRetailer,
  testIdPrefix,
}: SearchedRetailerProps) {
  const storefrontType = useSelector(storefrontCurrentStoreSelector);
  const describe = useDescribeRetailer();
  const { logo: _, rewardsValue, voucherValue, feeValue, ...shop } = describe(retailer);
  const params = toECJParams(retailer);
  const voucher = retailer.vouchers?.[0];
  return (
    <RetailerResultsItem
      {...shop}
      voucherValue={searchTerm ? voucher?.description : voucherValue}
      rewardsValue={retailer.dynamicRewards?.[storefrontType]?.amount ? rewardsValue : undefined}
      feeValue={feeValue}
      showFee={!feeValue}
      onPress={() => goToRetailer(params)}
      tracking={{
        eventName: 'search_result_pressed',
        params: {
          storefrontType,
          position_on_list: position,
          retailer_id: retailer.id,
          retailer_name: retailer.companyName,
          voucher: params.voucher,
          ...(searchTerm ? { search_term: searchTerm } : { recently_searched: true }),
        },
      }}
      testIdPrefix={testIdPrefix}
    />
  );
});
