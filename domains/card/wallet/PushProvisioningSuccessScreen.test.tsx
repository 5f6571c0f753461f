import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import * as navigation from '@/shared/navigation/navigation';
import { fetchAllUserSettings } from '@/state/settings/actions';
import type { UserSetting } from '@/state/settings/types';
import { render } from '@/testing/render';
import { PushProvisioningSuccessScreen } from './PushProvisioningSuccessScreen';

const goBack = jest.spyOn(navigation, 'goBack').mockImplementation();
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

beforeEach(() => jest.clearAllMocks());

type State = NonNullable<Parameters<typeof render>[1]>['state'];

const show = (state: State = {}, walletService = 'apple') =>
  render(<PushProvisioningSuccessScreen />, { state, params: { walletService } });

const customer = {
  customerSpend: { currency: 'GBP', rewardsPercentageEarnRate: 2 } as CustomerSpend,
  customerPlan: { product: { productFees: { defaultPurchaseFee: 1.5 } } } as CustomerPlan,
};
const payInFour = { IN_STORE_PURCHASE_TYPE_DEFAULT: { value: 'BNPL' } as UserSetting };

test.each([
  [
    'pay now',
    {},
    /earning 2% back .* every Google Pay .* £1.50 fee/,
    'Change default to Pay over 6 weeks',
    'BNPL',
  ],
  ['pay over 6 weeks', payInFour, /set to Pay over 6 weeks/, 'Change default to Pay now', 'VARBO_NOW'],
])(
  'a customer whose wallet purchases default to "%s" is told so, and can change it',
  async (_, userSettings, note, change, type) => {
    const { user, navigation: own } = await show(
      { customer, settings: { userSettings, areUserSettingsKnown: true } },
      'google',
    );
    expect(screen.getByText(note)).toBeVisible();
    expect(screen.getByTestId('pushprov-success-paymentmarks')).toBeVisible();
    await user.press(screen.getByRole('button', { name: change }));
    expect(own.navigate).toHaveBeenCalledWith('UnlockedConfirmationScreen', {
      changeToPurchaseType: type,
      settingNames: [
        'DEFAULT_WALLET_PURCHASE_TYPE',
        'IN_STORE_PURCHASE_TYPE_DEFAULT',
        'ONLINE_PURCHASE_TYPE_DEFAULT',
      ],
      navigatedFrom: 'PushProvisioningSuccessScreen',
    });
  },
);

test('as long as the default is unknown, it is neither mentioned nor offered for a change', async () => {
  const { dispatch } = await show({ customer });
  expect(screen.queryByText(/default/)).toBeNull();
  await act(async () => dispatch(fetchAllUserSettings.success([])));
  expect(screen.getByText(/set your default to Pay now/)).toBeVisible();
});

const page = (params: object) => ['ECJStack', { screen: 'RetailerAnywhere', params, merge: true }];
const atShop = { spendPersist: { currentRetailer: { id: 7 } } };
const anywhere = { settings: { isVarboAnywhere: true } };
const fromWelcome = { settings: { isVarboAnywhere: true, pushProvisionSplashScreen: true } };
const newJourney = { flags: { [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: true } };

test.each<[string, State, unknown[] | undefined]>([
  ['the dashboard after the welcome', { ...atShop, ...fromWelcome }, destinations.dashboard()],
  ['the page for purchases anywhere', { ...atShop, ...anywhere }, page({ isVarboAnywhere: true })],
  ['the page of the current shop', atShop, page({ retailerId: 7, isVarboAnywhere: false })],
  ['the screen beneath', {}, undefined],
  ['the screen beneath in the new journey', { ...atShop, ...anywhere, ...newJourney }, undefined],
])('"Start shopping" leads to %s', async (_, state, target) => {
  const { user, getState } = await show(state);
  await user.press(screen.getByRole('button', { name: 'Start shopping' }));
  expect(goBack).toHaveBeenCalled();
  expect(navigate.mock.lastCall).toEqual(target);
  expect(getState().settings.pushProvisionSplashScreen).toBe(false);
  expect(getState().spend.refreshRetailer).toBe(target?.[0] === 'ECJStack');
});
