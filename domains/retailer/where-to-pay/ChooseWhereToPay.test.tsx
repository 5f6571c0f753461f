import { screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { ChooseWhereToPay } from './ChooseWhereToPay';

test.each([
  [true, 'apple', 'Tap & pay with Varbo Anywhere', 'INSTORE'],
  [true, null, 'Is not available on your device', 'INSTORE'],
  [false, 'apple', /coming soon/, 'ONLINE'],
])(
  'in a store (available: %s) with the wallet %s: "%s", and %s stays chosen',
  async (inStoreAvailable, activeWallet, text, channel) => {
    const { getState } = await render(<ChooseWhereToPay error={false} />, {
      state: {
        customer: { customerSpend: { inStoreAvailable } as CustomerSpend },
        settings: { cardPushStatus: { activeWallet } as never },
        spend: { purchaseUnlockChannel: 'INSTORE' },
      },
    });
    const tab = screen.getByRole('button', { name: /^In store/ });
    expect(screen.getByText(text)).toBeVisible();
    if (inStoreAvailable && activeWallet) expect(tab).toBeSelected();
    else expect(tab).toBeDisabled();
    expect(getState().spend.purchaseUnlockChannel).toBe(channel);
  },
);
