import type { ComponentProps } from 'react';
import { useSelector } from 'react-redux';
import { WalletService } from '@/platform/deviceWalletTypes';
import { getWalletName } from '@/shared/domain/getWalletName';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { useCardPushStatus } from '@/state/settings/useCardPushStatus';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { inStoreMessages, messages } from '../messages';

export interface PurchaseSituation {
  /** The purchase isn't tied to a certain shop. */
  isVarboAnywhere: boolean;
  /** The card is enabled. */
  unlockActive: boolean;
  /** A wallet can take the card. */
  showAddToWalletButton: boolean;
}

interface Situation extends PurchaseSituation {
  /** The card's number has just been copied. */
  isCopied: boolean;
  channel: PurchaseUnlockChannel;
  wallet?: WalletService | null;
}

interface CardLineProps extends PurchaseSituation, Pick<Situation, 'isCopied'> {
  onPress: () => void;
}

/** Says under the card how to pay with it, or what will happen once it is enabled. */
export function CardLine({ onPress, ...situation }: CardLineProps) {
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const wallet = useCardPushStatus()?.activeWallet;
  if (wallet === null && channel === PurchaseUnlockChannel.INSTORE) {
    return (
      <Box centered mv="m">
        <FormattedMessage {...inStoreMessages.payInstore} type="Title3" />
        <FormattedMessage {...inStoreMessages.notAvailable} type="Caption" color="darkGrey" />
      </Box>
    );
  }
  const line = lineFor({ ...situation, channel, wallet });
  if (!line) return null;
  return (
    <TouchArea onPress={onPress}>
      <Box mv="m">
        <FormattedMessage {...line} center />
      </Box>
    </TouchArea>
  );
}

function lineFor({
  isVarboAnywhere,
  unlockActive,
  showAddToWalletButton,
  isCopied,
  channel,
  wallet,
}: Situation): ComponentProps<typeof FormattedMessage> | undefined {
  const isInStore = channel === PurchaseUnlockChannel.INSTORE;
  if (unlockActive && !isInStore) {
    const message = isCopied ? messages.cardCopied : messages.tapToCopy;
    return { ...message, type: 'BodyBold', color: 'brightBlue', testID: 'tap-to-copy-text' };
  }
  if (channel === PurchaseUnlockChannel.ONLINE) {
    const message = isVarboAnywhere ? messages.willShowCardDetails : messages.willCopyCardNumber;
    return { ...message, type: 'Subheadline' };
  }
  if (showAddToWalletButton || !wallet) return undefined;
  const walletType = getWalletName(wallet).wallet;
  if (unlockActive) {
    return { ...messages.cardEnabledTapAndPay, values: { walletType }, type: 'SubheadlineBold' };
  }
  const action = wallet === WalletService.Google ? 'Open' : 'Pay with';
  return {
    ...messages.onceYouTap,
    values: { payButtonLabel: `'${action} ${walletType}'` },
    type: 'SubheadlineBold',
  };
}
