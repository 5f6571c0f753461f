import { ImpactFeedbackStyle, impactAsync } from 'expo-haptics';
import type { ComponentProps } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { formatCurrency } from '@/shared/domain/money';
import { TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { customerCurrencySelector, customerRewardsSelector } from '@/state/customer/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Toggle } from '@/ui/controls/Toggle';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { StyledText } from '@/ui/text/StyledText';
import { drawerMessages as messages } from './messages';

interface RewardsSectionProps extends ComponentProps<typeof Box> {
  value: boolean;
  disabled: boolean;
  /** Called with the value that the switch had before. */
  onToggle: (value: boolean) => void;
}

/** A switch that spends the customer's rewards on this purchase. Customers without rewards don't see it. */
export function RewardsSection({ value, disabled, onToggle, ...row }: RewardsSectionProps) {
  const { formatMessage } = useIntl();
  const currency = useSelector(customerCurrencySelector);
  const { totalAmount = 0, totalConverted } = useSelector(customerRewardsSelector) ?? {};
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  if (totalAmount <= 0) return null;

  const title = formatMessage(messages.spendRewards, { amount: formatCurrency(currency, totalConverted) });
  const toggle = () => {
    impactAsync(ImpactFeedbackStyle.Light);
    onToggle(value);
    mixpanelTrack('ecj_payment_schedule_enable_rewards', {
      event_type: TrackingEventType.SWITCH_TOGGLE,
      screen_name: TrackingScreenName.SELECT_PAYMENT_TERMS,
      values_selected: value,
      ...purchase,
    });
  };

  return (
    <Box horizontal centered justifyContent="space-between" gap={8} {...row}>
      <Icon name="SterlingThinBorder" size={16} />
      <Box expanded>
        <StyledText type="HeadlineBold" testID="ecj-rewards-text">
          {title}
        </StyledText>
        <FormattedMessage {...messages.discountNextPurchase} type="Caption" testID="ecj-rewards-text" />
      </Box>
      <Toggle
        value={value}
        disabled={disabled}
        onValueChange={toggle}
        accessibilityLabel={title}
        testID={`ecj-rewards-toggle-${value && !disabled ? 'enabled' : 'disabled'}`}
      />
    </Box>
  );
}
