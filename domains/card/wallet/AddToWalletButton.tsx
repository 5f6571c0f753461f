import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AddToWalletButton as WalletButton } from '@/platform/deviceWalletButtons';
import { WalletService } from '@/platform/deviceWalletTypes';
import { updateIntercomUser } from '@/state/customer/actions';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { Box } from '@/ui/layout/Box';
import { shouldShowAddToWalletButton } from './shouldShowAddToWalletButton';
import { useWalletPush, type WalletPushProps } from './useWalletPush';

interface AddToWalletButtonProps extends WalletPushProps {
  /** The button's size. Without it, the button has the usual size for the wallet. */
  style?: { width: number; height: number };
}

/** Puts the Varbo card into the phone's wallet. The button is shown only if a wallet can take the card. */
export function AddToWalletButton({ style, ...flow }: AddToWalletButtonProps) {
  const dispatch = useDispatch();
  const cardPushStatus = useSelector(settingsCardPushStatusSelector);
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const addToWallet = useWalletPush(flow);
  const { activeWallet, isCardPushed } = cardPushStatus ?? {};

  useEffect(() => {
    dispatch(updateIntercomUser.start({ card_added_to_digital_wallet: isCardPushed }));
  }, [dispatch, isCardPushed]);

  if (!activeWallet || !shouldShowAddToWalletButton({ cardPushStatus, inStoreAvailable })) return null;
  return (
    <Box centered testID="add-to-wallet-button-container">
      <WalletButton
        walletService={activeWallet}
        onPress={() => addToWallet(activeWallet)}
        style={style ?? (activeWallet === WalletService.Samsung ? SAMSUNG_SIZE : SIZE)}
      />
    </Box>
  );
}

const SIZE = { width: 190, height: 50 };
const SAMSUNG_SIZE = { width: 234, height: 40 };
