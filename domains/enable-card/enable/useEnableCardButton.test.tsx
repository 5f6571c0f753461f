import { screen } from '@testing-library/react-native';
import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { render } from '@/testing/render';
import { StyledText } from '@/ui/text/StyledText';
import { type EnableCardButtonType, useEnableCardButton } from './useEnableCardButton';

const Choice = () => <StyledText>{useEnableCardButton().enableCardButtonType}</StyledText>;

test.each<[PurchaseUnlockChannel, Partial<CardPushStatus> | undefined, boolean, EnableCardButtonType]>([
  ['ONLINE', { activeWallet: 'apple', canPushCard: true }, true, 'online'],
  ['INSTORE', undefined, true, 'non_animated_button'],
  ['INSTORE', { activeWallet: null }, true, 'non_animated_button'],
  ['INSTORE', { activeWallet: 'apple', canPushCard: true }, true, 'add_to_wallet_button'],
  ['INSTORE', { activeWallet: 'apple', canPushCard: true }, false, 'wallet_pay_button'],
  ['INSTORE', { activeWallet: 'apple', canPushCard: false }, true, 'wallet_pay_button'],
])(
  'to pay %s with the wallet %j (in-store payment available: %s), the customer gets the control "%s"',
  async (channel, wallet, inStoreAvailable, type) => {
    await render(<Choice />, {
      state: {
        settings: { cardPushStatus: wallet as CardPushStatus },
        customer: { customerSpend: { inStoreAvailable } as CustomerSpend },
        spend: { purchaseUnlockChannel: channel },
      },
    });
    expect(screen.getByText(type)).toBeVisible();
  },
);
