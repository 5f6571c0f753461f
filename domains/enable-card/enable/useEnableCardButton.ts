import { useSelector } from 'react-redux';
import { shouldShowAddToWalletButton } from '@/domains/card/wallet/shouldShowAddToWalletButton';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { useCardPushStatus } from '@/state/settings/useCardPushStatus';
import { isChannelInStoreSelector } from '@/state/spend/unlock/selectors';

export const ENABLE_CARD_SECTION_BUTTON_TYPE = {
  ONLINE: 'online',
  INSTORE_WALLET_PAY_BUTTON: 'wallet_pay_button',
  INSTORE_ADD_TO_WALLET_BUTTON: 'add_to_wallet_button',
  INSTORE_NON_ANIMATED_BUTTON: 'non_animated_button',
} as const;
export type EnableCardButtonType =
  (typeof ENABLE_CARD_SECTION_BUTTON_TYPE)[keyof typeof ENABLE_CARD_SECTION_BUTTON_TYPE];

/** Which control enables the card: that depends on where the customer pays, and on the phone's wallet. */
export function useEnableCardButton(): { enableCardButtonType: EnableCardButtonType } {
  const isInStore = useSelector(isChannelInStoreSelector);
  const cardPushStatus = useCardPushStatus();
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const { ONLINE, INSTORE_WALLET_PAY_BUTTON, INSTORE_ADD_TO_WALLET_BUTTON, INSTORE_NON_ANIMATED_BUTTON } =
    ENABLE_CARD_SECTION_BUTTON_TYPE;

  const chooseType = () => {
    if (!isInStore) return ONLINE;
    if (!cardPushStatus?.activeWallet) return INSTORE_NON_ANIMATED_BUTTON;
    const canAdd = shouldShowAddToWalletButton({ cardPushStatus, inStoreAvailable });
    return canAdd ? INSTORE_ADD_TO_WALLET_BUTTON : INSTORE_WALLET_PAY_BUTTON;
  };
  return { enableCardButtonType: chooseType() };
}
