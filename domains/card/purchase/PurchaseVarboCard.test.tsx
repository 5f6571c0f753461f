import { screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { biometrics } from '@/platform/biometrics';
import { SecureActionStore } from '@/session/secureActions';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { SecureAction, type SettingsState } from '@/state/settings/types';
import { render } from '@/testing/render';
import { PurchaseVarboCard } from './PurchaseVarboCard';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'success').mockImplementation();
const authenticate = jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true });

const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };

interface Situation {
  channel?: PurchaseUnlockChannel;
  /** Null if the phone has no wallet. Missing as long as that is unknown. */
  wallet?: string | null;
  isVarboAnywhere?: boolean;
  unlockActive?: boolean;
  showAddToWalletButton?: boolean;
}

const show = ({
  channel = 'ONLINE',
  wallet,
  isVarboAnywhere = false,
  unlockActive = false,
  showAddToWalletButton = false,
}: Situation) =>
  render(
    <PurchaseVarboCard
      isVarboAnywhere={isVarboAnywhere}
      unlockActive={unlockActive}
      showAddToWalletButton={showAddToWalletButton}
      testID="varbo-card"
    />,
    {
      state: {
        customer: { virtualCard, customerSpend: { hasActivePaymentCard: true } as CustomerSpend },
        settings: { cardPushStatus: wallet === undefined ? null : { activeWallet: wallet } } as SettingsState,
        spend: { purchaseUnlockChannel: channel },
      },
      answers: {
        'POST /customer-api/re-generate-card': {
          data: { data: { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' } },
        },
      },
    },
  );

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
  ['Is not available on your device', { channel: 'INSTORE', wallet: null }],
  ['Is not available on your device', { unlockActive: true, channel: 'INSTORE', wallet: null }],
  [undefined, { channel: 'INSTORE' }],
  [undefined, { unlockActive: true, channel: 'INSTORE' }],
  [undefined, { channel: 'NONE', wallet: 'apple', showAddToWalletButton: true }],
  [undefined, { unlockActive: true, channel: 'INSTORE', wallet: 'apple', showAddToWalletButton: true }],
])('the text under the card is %j in the situation %j', async (line, situation) => {
  await show(situation);
  if (line) expect(await screen.findByText(line, { exact: false })).toBeVisible();
  else expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('if a biometric check guards the card, a first tap reveals it, and a second one copies its number', async () => {
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, true);
  const { user, requests } = await show({ unlockActive: true });
  const card = screen.getByTestId('varbo-card');
  expect([authenticate.mock.calls, requests]).toEqual([[], []]);
  await user.press(card);
  expect(await screen.findByText('5390  1200  0000  1001')).toBeVisible();
  expect(setStringAsync).not.toHaveBeenCalled();
  await user.press(card);
  await user.press(card);
  const secret = { android: { isSensitive: true } };
  expect(jest.mocked(setStringAsync).mock.calls).toEqual([['5390120000001001', secret]]);
  expect(screen.getByText('Card number copied')).toBeVisible();
});
