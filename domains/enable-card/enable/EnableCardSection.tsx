import type { ComponentType } from 'react';
import { useSelector } from 'react-redux';
import { AddToWalletButton } from '@/domains/card/wallet/AddToWalletButton';
import { TrackingContext, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { Button } from '@/ui/controls/Button';
import { EnableCardCountdownButton } from './EnableCardCountdownButton';
import { controlMessages as messages } from './messages';
import { ENABLE_CARD_SECTION_BUTTON_TYPE, type EnableCardButtonType } from './useEnableCardButton';
import { useWalletButtonSize } from './useWalletButtonSize';
import { WalletPayButton } from './WalletPayButton';

interface ControlProps {
  /** Enables the card. Once it is enabled, opens the shop or the wallet. */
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

const screenNameOf = (cardUnlocked: boolean) =>
  cardUnlocked ? TrackingScreenName.REVIEW_ENABLED_CARD : TrackingScreenName.REVIEW_PAYMENT_OPTION;

function OnlineControl({ onButtonPress, ...control }: ControlProps) {
  const { cardUnlocked } = control;
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const tracking = {
    eventName: cardUnlocked
      ? TrackingContext.ECJ_REVIEW_PREFERENCES_CARD_ENABLED_FINISHED_SHOPPING
      : TrackingContext.ECJ_REVIEW_PREFERENCES_ENABLE_CARD,
    params: {
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: cardUnlocked ? 'Go to store' : 'enable card',
      screen_name: screenNameOf(cardUnlocked),
      ...purchase,
    },
  };
  return <EnableCardCountdownButton {...control} onPress={onButtonPress} tracking={tracking} />;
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

const WalletControl = ({ onButtonPress, unlockInProgress, cardUnlocked }: ControlProps) => (
  <WalletPayButton
    screenName={screenNameOf(cardUnlocked)}
    disabled={unlockInProgress}
    onPress={onButtonPress}
    testID={`ecj-wallet-pay-button-${unlockInProgress ? 'disabled' : 'enabled'}`}
  />
);

const CONTROLS: Record<EnableCardButtonType, ComponentType<ControlProps>> = {
  [ENABLE_CARD_SECTION_BUTTON_TYPE.ONLINE]: OnlineControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_NON_ANIMATED_BUTTON]: PlainControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_ADD_TO_WALLET_BUTTON]: AddToWalletControl,
  [ENABLE_CARD_SECTION_BUTTON_TYPE.INSTORE_WALLET_PAY_BUTTON]: WalletControl,
};
