import { useSelector } from 'react-redux';
import { WalletPayButton } from '@/domains/enable-card/enable/WalletPayButton';
import { WalletService } from '@/platform/deviceWalletTypes';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { postUnlockRetailer, postUnlockVarboAnywhere } from '@/state/spend/unlock/actions';
import { Button } from '@/ui/controls/Button';
import { unlockMessages as messages } from './messages';

interface UnlockButtonProps {
  isInStore: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** Enables the card. In a store, the button names the phone's wallet, with which the customer will pay. */
export function UnlockButton({ isInStore, disabled, onPress }: UnlockButtonProps) {
  const wallet = useSelector(settingsCardPushActiveWalletSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  // After the unlock the spend record is fetched again: only that record says whether the card is enabled.
  const isBusy = useLoading(
    postUnlockRetailer.loadingKey,
    postUnlockVarboAnywhere.loadingKey,
    fetchCustomerSpend.loadingKey,
  );

  if (isInStore && wallet && wallet !== WalletService.Google) {
    return (
      <WalletPayButton
        screenName={TrackingScreenName.REVIEW_PAYMENT_OPTION}
        disabled={disabled}
        onPress={onPress}
        testID="wallet-pay-btn"
      />
    );
  }
  return (
    <Button
      title={isInStore && wallet ? messages.openGooglePay : messages.enableCard}
      disabled={disabled || (isInStore && !wallet)}
      activity={isBusy}
      onPress={onPress}
      mh="xl"
      trackingProperties={{
        event_name: TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_CARD,
        button_text: 'enable card',
        screen_name: TrackingScreenName.REVIEW_PAYMENT_OPTION,
        event_type: TrackingEventType.BUTTON_TAP,
        ...purchase,
      }}
      testID="activate-btn"
    />
  );
}
