import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { defineMessages } from '@/i18n/defineMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { appPromoInfoRewardsPercentageSelector } from '@/state/app/selectors';
import {
  customerRewardsPercentageEarnRateSelector,
  nonAffiliateRewardEarnRate,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { MAX_REWARDS_PERCENTAGE_RATE, REWARDS_PERCENTAGE_FALLBACK_RATE } from '@/state/spend/rewardRates';

const { uptoEarnRate } = defineMessages({
  uptoEarnRate: { id: 'purchase.hooks.uptoEarnRate', defaultMessage: 'up to {earnRate}%' },
});

/** What customers earn on their purchases, as texts. */
export function useRewardsPercentage() {
  const { formatMessage } = useIntl();
  const isLowered = useLDFlag(BooleanFlag.REWARDS_TEST);
  const isMaximum = useLDFlag(BooleanFlag.MAX_REWARDS_TEST);
  const loweredRate = useSelector(nonAffiliateRewardEarnRate);
  const earnRate = useSelector(customerRewardsPercentageEarnRateSelector);
  const promisedRate = useSelector(appPromoInfoRewardsPercentageSelector) ?? REWARDS_PERCENTAGE_FALLBACK_RATE;
  return {
    nonAffiliateRewardsPercentage: `${isLowered ? loweredRate : earnRate}%`,
    promoRewardsPercentage: formatMessage(uptoEarnRate, {
      earnRate: isMaximum ? MAX_REWARDS_PERCENTAGE_RATE : promisedRate,
    }),
  };
}
