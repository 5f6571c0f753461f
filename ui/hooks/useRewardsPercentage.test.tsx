import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PromoInfo } from '@/state/app/types';
import { render } from '@/testing/render';
import { useRewardsPercentage } from './useRewardsPercentage';

function Rates() {
  const { promoRewardsPercentage, nonAffiliateRewardsPercentage } = useRewardsPercentage();
  return <Text>{`${promoRewardsPercentage}, ${nonAffiliateRewardsPercentage}`}</Text>;
}

const promoInfo = { rewardsPercentage: 3 } as PromoInfo;
const customerSpend = {
  rewardsPercentageEarnRate: 0,
  rewardsEarnRate: { rewardsPercentEarnRateNonAffiliate: 1.5 },
} as CustomerSpend;

test.each([
  ['the back end sends none', {}, 'up to 2%, 2%'],
  ['the back end sends them', { app: { promoInfo }, customer: { customerSpend } }, 'up to 3%, 0%'],
  [
    'the flags change them',
    {
      app: { promoInfo },
      customer: { customerSpend },
      flags: { [BooleanFlag.MAX_REWARDS_TEST]: true, [BooleanFlag.REWARDS_TEST]: true },
    },
    'up to 5%, 1.5%',
  ],
])('the texts about rewards show the right rates when %s', async (_, state, texts) => {
  await render(<Rates />, { state });
  expect(screen.getByText(texts)).toBeVisible();
});
