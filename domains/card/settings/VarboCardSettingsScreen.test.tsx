import { act, screen } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { RootState } from '@/state/rootState';
import type { UserSetting } from '@/state/settings/types';
import { setForceCloseModals } from '@/state/spend/unlock/actions';
import { makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { VarboCardSettingsScreen } from './VarboCardSettingsScreen';

const VAULT = 'POST /customer-api/re-generate-card';
const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const fullCard = { PAN: '5390120000001001', CVV: '201', cardExpDate: '10/29' };

const bought = {
  transactionHistory: { allTransactions: [makeTransaction()], openTransaction: [], closedTransaction: [] },
} as unknown as RootState['customer'];
const walletDefault = { value: 'BNPL' } as UserSetting;

const show = (country: CountryCode, flags: RootState['flags'] = {}, wallet?: 'google') =>
  render(<VarboCardSettingsScreen />, {
    state: {
      app: { country },
      flags,
      customer: { ...bought, virtualCard, customerSpend: { hasActivePaymentCard: true } as CustomerSpend },
      settings: {
        userSettings: { DEFAULT_WALLET_PURCHASE_TYPE: walletDefault },
        cardPushStatus: { activeWallet: wallet } as RootState['settings']['cardPushStatus'],
      },
      spend: { snoozePriorConfig: { snoozeEnabled: true, rcaSigned: false } },
    },
    answers: { [VAULT]: { data: { data: fullCard } } },
  });

const { VARBO_EXPRESS_ENABLED, AUTOBILLING_MASTER_TOGGLE, SNOOZE_UNLOCKED_ENABLED } = BooleanFlag;

test.each<[CountryCode, RootState['flags'], 'google' | undefined, string[]]>([
  [CountryCode.GB, {}, 'google', ['Google Pay Default', 'Boost']],
  [
    CountryCode.GB,
    { [AUTOBILLING_MASTER_TOGGLE]: true },
    undefined,
    ['Digital Wallet Default', 'Boost', 'Auto Billing'],
  ],
  [CountryCode.GB, { [VARBO_EXPRESS_ENABLED]: true }, 'google', ['Boost', 'Default purchase settings']],
  [CountryCode.US, { [SNOOZE_UNLOCKED_ENABLED]: true }, 'google', ['Snooze']],
  [CountryCode.IE, {}, undefined, []],
])('country %s, flags %j, wallet %s: the card settings are %j', async (country, flags, wallet, settings) => {
  await show(country, flags, wallet);
  const rows = screen.queryAllByTestId(/^settings-item-|^digital_wallet_default$/);
  expect(rows).toHaveLength(settings.length);
  for (const setting of settings) expect(screen.getByText(setting)).toBeVisible();
});

test('the card details are fetched each time the sheet opens, and dropped when it closes', async () => {
  const { user, dispatch, getState, requests } = await show(CountryCode.US);
  const number = '5390  1200  0000  1001';
  const open = () => user.press(screen.getByTestId('varbo-card'));
  await open();
  expect(await screen.findAllByText(number)).toHaveLength(2);
  await act(async () => dispatch(setForceCloseModals(true)));
  expect(screen.queryByText(number)).toBeNull();
  expect(getState().spend.forceCloseModals).toBe(false);
  await open();
  expect(await screen.findAllByText(number)).toHaveLength(2);
  expect(requests).toHaveLength(2);
  expect(told('sessionRecording', 'hideView').length).toBeGreaterThan(0);
});
