import { screen } from '@testing-library/react-native';
import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseProduct } from '@/state/spend/products/types';
import type { SpendState } from '@/state/spend/types';
import { render } from '@/testing/render';
import type { ActiveTab } from '../ActiveTab';
import { ContinueSection } from './ContinueSection';

interface Given {
  step: number;
  spend?: Partial<SpendState>;
  hasWallet?: boolean;
  isSetForAll?: boolean;
  activeTab?: ActiveTab;
}

/** Shows the button for a US purchase that isn't tied to a shop: only this kind has all of the steps. */
const show = ({
  step,
  spend,
  hasWallet = false,
  isSetForAll = false,
  activeTab = { enable: true, disable: false },
}: Given) =>
  render(
    <ContinueSection isVarboAnywhere screenIndex={step} activeTab={activeTab} onButtonPress={jest.fn()} />,
    {
      state: {
        app: { country: CountryCode.US },
        flags: { [BooleanFlag.AUTOBILLING_MASTER_TOGGLE]: isSetForAll },
        customer: { customerSpend: { inStoreAvailable: true } as CustomerSpend },
        settings: { cardPushStatus: { activeWallet: hasWallet ? 'apple' : null } as CardPushStatus },
        spend,
      },
    },
  );

const payNow: PurchaseProduct = { code: 'payInOne', name: 'Pay now', status: { allowed: true } };
const offers = { debits: [payNow], loans: [] };

test.each<[string, boolean, Given]>([
  ['a place to pay', false, { step: 1 }],
  ['a place to pay', true, { step: 1, spend: { purchaseUnlockChannel: 'ONLINE' } }],
  ['a wallet for the store', false, { step: 1, spend: { purchaseUnlockChannel: 'INSTORE' } }],
  ['a wallet for the store', true, { step: 1, spend: { purchaseUnlockChannel: 'INSTORE' }, hasWallet: true }],
  ['a way to pay', false, { step: 2 }],
  ['a way to pay', true, { step: 2, spend: { purchaseUnlockProduct: payNow, purchaseProducts: offers } }],
  ['a way to pay that is offered', false, { step: 2, spend: { purchaseUnlockProduct: payNow } }],
  ['a choice about auto billing for all purchases', true, { step: 3, isSetForAll: true }],
])('Continue waits for %s (button enabled: %s)', async (_, isOpen, given) => {
  await show(given);
  const button = screen.getByRole('button', { name: 'Continue' });
  if (isOpen) expect(button).toBeEnabled();
  else expect(button).toBeDisabled();
});

test('auto billing can be switched for this purchase, unless it is set for all purchases', async () => {
  const { user, getState, unmount } = await show({ step: 3, spend: { autoBillingToggleEnabled: true } });
  await user.press(screen.getByRole('switch'));
  expect(getState().spend.autoBillingToggleEnabled).toBe(false);
  expect(screen.getByText('Enable Auto Billing')).toBeOnTheScreen();
  await unmount();
  await show({ step: 3, isSetForAll: true });
  expect(screen.queryByRole('switch')).toBeNull();
});
