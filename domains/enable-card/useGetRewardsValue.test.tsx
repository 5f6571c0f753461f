import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { StoresEnum } from '@/state/customer/types';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { useGetRewardsValue } from './useGetRewardsValue';

function Value({ retailer, currentStore }: { retailer: Retailer; currentStore: StoresEnum }) {
  return <Text>{useGetRewardsValue({ currentStore }).getRewardsValue(retailer)}</Text>;
}

const customerSpend = {
  currency: 'GBP',
  rewardsPercentageEarnRate: 3,
  rewardsEarnRate: {
    rewardsPercentEarnRateAffiliateOnline: 1.1,
    rewardsPercentEarnRateAffiliateInStore: 0.5,
  },
} as CustomerSpend;
const online = (type: 'PERCENT' | 'AMOUNT', amount: number): Partial<Retailer> => ({
  storeType: 'both',
  dynamicRewards: { online: { type, amount } },
});

test.each<[string, Partial<Retailer>, StoresEnum, string, boolean]>([
  ["an offer is added to the customer's own rate", online('PERCENT', 2), 'online', '5%', false],
  ['an online offer does not count in store', online('PERCENT', 2), 'instore', '3%', false],
  ['a whole amount has no pence', online('AMOUNT', 5), 'online', '£5', false],
  ['any other amount has pence', online('AMOUNT', 2.5), 'online', '£2.50', false],
  ['a shop without a website goes by the rate in store', { storeType: 'instore' }, 'online', '0.5%', true],
  ['percentages add up exactly', online('PERCENT', 2.2), 'online', '3.3%', true],
])('%s', async (_, fields, currentStore, text, isLowered) => {
  const state = { customer: { customerSpend }, flags: { [BooleanFlag.REWARDS_TEST]: isLowered } };
  await render(<Value retailer={makeRetailer(fields)} currentStore={currentStore} />, { state });
  expect(screen.getByText(text)).toBeVisible();
});
