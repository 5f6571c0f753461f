import { useSelector } from 'react-redux';
import { PayButton } from '@/platform/deviceWalletButtons';
import { PayButtonType, WalletService } from '@/platform/deviceWalletTypes';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType, type TrackingScreenName } from '@/shared/domain/tracking';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { controlMessages as messages } from './messages';
import { useWalletButtonSize } from './useWalletButtonSize';

interface WalletPayButtonProps {
  screenName: TrackingScreenName;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

const BUTTON_TEXTS: Record<WalletService, string> = {
  apple: 'pay with apple pay',
  google: 'pay with google pay',
  samsung: 'pay with Samsung pay',
};

/** Enables the card to pay with the phone. Google's wallet has no button of its own for that. */
export function WalletPayButton({ screenName, onPress, ...button }: WalletPayButtonProps) {
  const wallet = useSelector(settingsCardPushActiveWalletSelector) ?? WalletService.Google;
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const size = useWalletButtonSize();

  const press = () => {
    mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_CARD, {
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: BUTTON_TEXTS[wallet],
      screen_name: screenName,
      ...purchase,
    });
    onPress();
  };
  if (wallet === WalletService.Google) {
    return <Button {...button} title={messages.openGooglePay} onPress={press} />;
  }
  return (
    <Box centered>
      <PayButton
        {...button}
        type={PayButtonType.InStore}
        walletService={wallet}
        onPress={press}
        style={size}
      />
    </Box>
  );
}
