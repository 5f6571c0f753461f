import type { ComponentType } from 'react';
import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/app/services/analytics';
import { AddToWalletButton } from '@/domains/card/wallet/AddToWalletButton';
import { PayButton } from '@/platform/deviceWalletButtons';
import { PayButtonType, WalletService } from '@/platform/deviceWalletTypes';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { Button } from '@/shared/ui/controls/Button';
import { Box } from '@/shared/ui/layout/Box';
import { spacing } from '@/shared/ui/theme/spacing';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { EnableCardCountdownButton } from './EnableCardCountdownButton';
import { controlMessages as messages } from './messages';
import { ENABLE_CARD_SECTION_BUTTON_TYPE, type EnableCardButtonType } from './useEnableCardButton';

interface ControlProps {
  /** Enables the card, or leads on to where it pays. */
  onButtonPress: () => void;
  unlockInProgress: boolean;
  cardUnlocked: boolean;
  cardUnlockError: boolean;
}

interface EnableCardSectionProps extends ControlProps {
  enableCardButtonType: EnableCardButtonType;
}

/** The control that enables the card. During an unlock it takes no press. */
export function EnableCardSection({ enableCardButtonType, ...control }: EnableCardSectionProps) {
  const Control = CONTROLS[enableCardButtonType];
  return <Control {...control} />;
}

function useTapProperties(cardUnlocked: boolean, button_text: string) {
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const { REVIEW_ENABLED_CARD, REVIEW_PAYMENT_OPTION } = TrackingScreenName;
  return {
    event_type: TrackingEventType.BUTTON_TAP,
    button_text,
    screen_name: cardUnlocked ? REVIEW_ENABLED_CARD : REVIEW_PAYMENT_OPTION,
    ...purchase,
  };
}

/** As wide as the screen, but for its margins. */
const useWalletButtonSize = () => ({ width: useWindowDimensions().width - 2 * spacing.values.l, height: 50 });

function OnlineControl({ onButtonPress, ...control }: ControlProps) {
  const { cardUnlocked } = control;
  const params = useTapProperties(cardUnlocked, cardUnlocked ? 'Go to store' : 'enable card');
  const eventName = cardUnlocked
    ? TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_FINISHED_SHOPPING
    : TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_CARD;
  return <EnableCardCountdownButton {...control} onPress={onButtonPress} tracking={{ eventName, params }} />;
}

const PlainControl = ({ onButtonPress, unlockInProgress }: ControlProps) => (
  <Button
    title={messages.enableCard}
    onPress={onButtonPress}
    activity={unlockInProgress}
    disabled={unlockInProgress}
    testID="enable-card-button-non-animated-instore"
  />
);

const AddToWalletControl = () => <AddToWalletButton style={useWalletButtonSize()} />;

const WALLET_TEXTS: Record<WalletService, string> = {
  apple: 'pay with apple pay',
  google: 'pay with google pay',
  samsung: 'pay with Samsung pay',
};

function WalletControl({ onButtonPress, unlockInProgress, cardUnlocked }: ControlProps) {
  const wallet = useSelector(settingsCardPushActiveWalletSelector) ?? WalletService.Google;
  const tap = useTapProperties(cardUnlocked, WALLET_TEXTS[wallet]);
  const size = useWalletButtonSize();

  const button = {
    disabled: unlockInProgress,
    testID: `ecj-wallet-pay-button-${unlockInProgress ? 'disabled' : 'enabled'}`,
    onPress: () => {
      mixpanelTrack(TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_CARD, tap);
      onButtonPress();
    },
  };
  if (wallet === WalletService.Google) return <Button {...button} title={messages.openGooglePay} />;
  return (
    <Box centered>
      <PayButton {...button} type={PayButtonType.InStore} walletService={wallet} style={size} />
    </Box>
  );
}

const CONTROLS: Record<EnableCardButtonType, ComponentType<ControlProps>> = {
  [ENABLE_CARD_SECTION_BUTTON_TYPE.ONLINE]: OnlineControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_NON_ANIMATED_BUTTON]: PlainControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_ADD_TO_WALLET_BUTTON]: AddToWalletControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_WALLET_PAY_BUTTON]: WalletControl,
};
