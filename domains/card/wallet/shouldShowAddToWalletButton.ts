import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import type { CustomerSpend } from '@/shared/domain/customerRecords';

interface Given extends Pick<CustomerSpend, 'inStoreAvailable'> {
  cardPushStatus: CardPushStatus | null;
}

/** Whether the card can be put into a wallet now. */
export const shouldShowAddToWalletButton = ({ cardPushStatus, inStoreAvailable = false }: Given) =>
  inStoreAvailable && cardPushStatus?.activeWallet != null && cardPushStatus.canPushCard;
