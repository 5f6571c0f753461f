import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { formatCurrency } from '@/shared/domain/money';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { useCountry } from '@/state/app/useCountry';
import { setRetailerRewards, setVarboAnywhereRewards } from '@/state/customer/actions';
import {
  customerCurrencySelector,
  customerRetailerRewardsSelector,
  customerRewardsEnabledSelector,
  customerRewardsSelector,
  customerVarboAnywhereRewardsActiveSelector,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { ToggleButton } from '@/ui/controls/ToggleButton';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { rewardsMessages as messages } from './messages';

interface RewardsSectionProps {
  isVarboAnywhere: boolean;
  unlockActive: boolean;
  /** The card is being enabled, or may be already: it is too late to change the choice. */
  disabled: boolean;
}

/** Lets the customer spend rewards on this purchase. Once the card is enabled, it only shows that they are used. */
export function RewardsSection({ isVarboAnywhere, unlockActive, disabled }: RewardsSectionProps) {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const isInUS = useCountry().countryCode === CountryCode.US;
  const isOnInUS = useLDFlag(BooleanFlag.REWARDS_TOGGLE_ENABLED);
  const currency = useSelector(customerCurrencySelector);
  const { totalAmount = 0, totalConverted } = useSelector(customerRewardsSelector) ?? {};
  const isUnlockRewarded = useSelector(customerRewardsEnabledSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const usesRewards = useSelector(
    isVarboAnywhere ? customerVarboAnywhereRewardsActiveSelector : customerRetailerRewardsSelector,
  );

  const change = (isUsed: boolean) => {
    dispatch((isVarboAnywhere ? setVarboAnywhereRewards : setRetailerRewards)(isUsed));
    mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_REWARDS, {
      event_type: TrackingEventType.SWITCH_TOGGLE,
      screen_name: TrackingScreenName.REVIEW_PAYMENT_OPTION,
      values_selected: isUsed,
      ...purchase,
    });
  };

  const isOutdated = isUnlockRewarded && !usesRewards;
  useWhen(isOutdated, () => change(true));

  if (totalAmount <= 0 || (isInUS && !isOnInUS) || (unlockActive && !usesRewards)) return null;
  return (
    <Box ph="s" pt="s">
      <ToggleButton
        title={
          usesRewards
            ? formatMessage(messages.discount, { amount: formatCurrency(currency, totalConverted) })
            : formatMessage(messages.rewardsBalance, { amount: String(totalAmount) })
        }
        description={usesRewards ? messages.active : messages.inactive}
        value={usesRewards}
        onValueChange={unlockActive ? undefined : change}
        disabled={disabled}
        hideToggle={unlockActive}
        icon={<Icon name="Rewards" size={24} color={usesRewards ? 'slate' : 'darkGrey'} />}
        testID="rewards-toggle-button"
      />
    </Box>
  );
}
