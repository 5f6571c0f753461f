import { act, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { biometrics } from '@/platform/biometrics';
import { SecureActionStore } from '@/session/secureActions';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { SecureAction, type SettingsState } from '@/state/settings/types';
import { setCopyPurchaseVarboCardDetails } from '@/state/spend/unlock/actions';
import { render } from '@/testing/render';
import { PurchaseVarboCard } from './PurchaseVarboCard';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'success').mockImplementation();
const authenticate = jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true });

const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const NUMBER = '5390120000001001';

interface Situation {
  channel?: PurchaseUnlockChannel;
  wallet?: string;
  isCopyAsked?: boolean;
  isVarboAnywhere?: boolean;
  unlockActive?: boolean;
  showAddToWalletButton?: boolean;
}

async function show({
  channel = 'ONLINE',
  wallet,
  isCopyAsked = false,
  isVarboAnywhere = false,
  unlockActive = false,
  showAddToWalletButton = false,
}: Situation) {
  const card = (isUnlocked: boolean) => (
    <PurchaseVarboCard
      isVarboAnywhere={isVarboAnywhere}
      unlockActive={isUnlocked}
      showAddToWalletButton={showAddToWalletButton}
      testID="varbo-card"
    />
  );
  const app = await render(card(unlockActive), {
    state: {
      customer: { virtualCard, customerSpend: { hasActivePaymentCard: true } as CustomerSpend },
      settings: { cardPushStatus: { activeWallet: wallet } } as Partial<SettingsState>,
      spend: { purchaseUnlockChannel: channel, copyPurchaseVarboCardDetails: isCopyAsked },
    },
    answers: {
      'POST /customer-api/re-generate-card': {
        data: { data: { PAN: NUMBER, CVV: '201', cardExpDate: '10/29' } },
      },
    },
  });
  return { ...app, unlock: () => app.rerender(card(true)) };
}

beforeEach(async () => {
  jest.clearAllMocks();
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, false);
});

test.each<[string | undefined, Situation]>([
  ['simply tap and pay with Samsung Pay', { unlockActive: true, channel: 'INSTORE', wallet: 'samsung' }],
  ['Tap to copy card number', { unlockActive: true, channel: 'NONE' }],
  ["We'll show the Varbo card details", { isVarboAnywhere: true }],
  ["We'll copy the Varbo card number", {}],
  ["Once you tap 'Pay with Apple Pay' we'll", { channel: 'INSTORE', wallet: 'apple' }],
  ["Once you tap 'Open Google Pay' we'll", { channel: 'NONE', wallet: 'google' }],
  [undefined, { channel: 'NONE', showAddToWalletButton: true }],
  [undefined, { unlockActive: true, channel: 'INSTORE', showAddToWalletButton: true }],
])('under the card stands "%s" in its situation', async (line, situation) => {
  await show(situation);
  if (line) expect(await screen.findByText(line, { exact: false })).toBeVisible();
  else expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('an unlock that asks for the number gets it once the card is shown, and only then', async () => {
  const { dispatch, getState, unlock, unmount } = await show({});
  await act(async () => dispatch(setCopyPurchaseVarboCardDetails(true)));
  expect(setStringAsync).not.toHaveBeenCalled();
  await unlock();
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  expect((setStringAsync as jest.Mock).mock.calls).toEqual([[NUMBER]]);
  expect(toast.success).not.toHaveBeenCalled();
  expect(getState().spend.copyPurchaseVarboCardDetails).toBe(false);
  await unmount();

  // A voucher's code is on the clipboard by now.
  const later = await show({ unlockActive: true, isCopyAsked: true });
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  expect(setStringAsync).toHaveBeenCalledTimes(1);
  expect(later.getState().spend.copyPurchaseVarboCardDetails).toBe(false);
});

test('a customer whose device guards the card taps once to see it, and once more to copy it', async () => {
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
  const { user, requests } = await show({ unlockActive: true });
  const card = screen.getByTestId('varbo-card');
  expect([authenticate.mock.calls, requests]).toEqual([[], []]);
  await user.press(card);
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  expect(setStringAsync).not.toHaveBeenCalled();
  await user.press(card);
  await user.press(card);
  expect(setStringAsync).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Card number copied')).toBeVisible();
});
