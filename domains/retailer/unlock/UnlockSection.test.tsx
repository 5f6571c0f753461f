import { screen } from '@testing-library/react-native';
import type { CardPushStatus, WalletService } from '@/platform/deviceWalletTypes';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { render } from '@/testing/render';
import { UnlockSection } from './UnlockSection';

interface Given {
  isInStore?: boolean;
  isLoading?: boolean;
  unlockActive?: boolean;
  availableToSpend?: number;
  wallet?: WalletService;
  isCardPushed?: boolean;
  country?: CountryCode;
  rewards?: CustomerPlan['rewards'];
  withRewards?: boolean;
}

async function show({
  isInStore = false,
  isLoading = false,
  unlockActive = false,
  availableToSpend = 100,
  wallet,
  isCardPushed = true,
  country = CountryCode.GB,
  rewards,
  withRewards = false,
}: Given = {}) {
  const press = jest.fn();
  const unlock = { currentlyActive: true, withRewards };
  const app = await render(
    <UnlockSection
      isVarboAnywhere={false}
      isInStore={isInStore}
      unlockActive={unlockActive}
      onButtonPress={press}
      isLoading={isLoading}
    />,
    {
      state: {
        app: { country },
        customer: {
          customerSpend: {
            currency: 'GBP',
            availableToSpend,
            unlock: unlockActive ? unlock : undefined,
          } as CustomerSpend,
          customerPlan: { rewards } as CustomerPlan,
        },
        settings: {
          cardPushStatus: wallet && ({ activeWallet: wallet, isCardPushed } as CardPushStatus),
        },
        spend: { purchaseUnlockMethod: 'BNPL' },
      },
    },
  );
  return { ...app, press };
}

test.each<[string, 'enabled' | 'disabled', string, Given]>([
  ['Enable card', 'enabled', 'online', {}],
  ['Enable card', 'disabled', 'with nothing to spend', { availableToSpend: 0 }],
  ['Enable card', 'disabled', 'while the card is being enabled online', { isLoading: true }],
  ['Enable card', 'disabled', 'in a store without a wallet', { isInStore: true }],
  ['Open Google Pay', 'enabled', 'in a store', { isInStore: true, wallet: 'google' }],
  ['Pay with Apple Pay', 'enabled', 'in a store', { isInStore: true, wallet: 'apple' }],
  [
    'Pay with Apple Pay',
    'disabled',
    'before the card is in the wallet',
    { isInStore: true, wallet: 'apple', isCardPushed: false },
  ],
  [
    'Pay with Apple Pay',
    'disabled',
    'while the card is being enabled',
    { isInStore: true, wallet: 'apple', isLoading: true },
  ],
  ['Finished shopping?', 'enabled', 'once the card is enabled', { unlockActive: true }],
])('"%s" is %s %s', async (name, state, _, given) => {
  const { press, user } = await show(given);
  const button = screen.getByRole('button', { name });
  if (state === 'disabled') {
    expect(button).toBeDisabled();
    return;
  }
  await user.press(button);
  expect(press).toHaveBeenCalledTimes(given.unlockActive ? 0 : 1);
});

test('in the US the card can be enabled only after the customer has agreed to the loan', async () => {
  const { user, navigation } = await show({ country: CountryCode.US });
  const button = () => screen.getByRole('button', { name: 'Enable card' });
  expect(button()).toBeDisabled();
  await user.press(screen.getByRole('checkbox', { name: /^I have reviewed and agreed to the Loan/ }));
  expect(button()).toBeEnabled();
  await user.press(screen.getByText('Loan Agreement'));
  expect(navigation.navigate).toHaveBeenCalledWith('LoanAgreementTerms', { navigatedFrom: 'Screen' });
});

const rewards = { totalAmount: 1500, totalConverted: 15 } as CustomerPlan['rewards'];

test('the customer can choose to spend rewards on the purchase', async () => {
  const { user, getState } = await show({ rewards });
  await user.press(screen.getByRole('switch', { name: /^Rewards balance 1500 points/ }));
  expect(getState().customer.retailerRewardsActive).toBe(true);
  expect(screen.getByRole('switch', { name: /^Discount £15.00/ })).toBeChecked();
});

test('the choice about rewards cannot be changed while the card is being enabled', async () => {
  const { user, getState } = await show({ rewards, isLoading: true });
  await user.press(screen.getByRole('switch', { name: /^Rewards balance/ }));
  expect(getState().customer.retailerRewardsActive).toBe(false);
});

test.each<[string, Given]>([
  ['to a customer without rewards', {}],
  ['in the US while the flag is off', { rewards, country: CountryCode.US }],
  ['if the card was enabled without them', { rewards, unlockActive: true }],
])('rewards are not offered %s', async (_, given) => {
  await show(given);
  expect(screen.queryByTestId('rewards-toggle-button')).toBeNull();
});

test('once the card is enabled with rewards, that is shown and cannot be changed', async () => {
  await show({ rewards, unlockActive: true, withRewards: true });
  expect(screen.getByText('Discount £15.00')).toBeOnTheScreen();
  expect(screen.queryByRole('switch')).toBeNull();
});
