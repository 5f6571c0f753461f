import { act, screen } from '@testing-library/react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import { UserSettingType } from '@/shared/domain/account';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import * as navigation from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { RootState } from '@/state/rootState';
import { updateMultipleUserSettings } from '@/state/settings/actions';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { watchBackButton } from '@/testing/watchBackButton';
import { DefaultPurchaseSettings } from './DefaultPurchaseSettings';
import { VarboUnlockedConfirmationScreen } from './VarboUnlockedConfirmationScreen';
import { VarboUnlockedScreen } from './VarboUnlockedScreen';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => navigate.mockClear());

const SETTINGS = 'GET /customer-api/v3/setting';
const {
  IN_STORE_PURCHASE_TYPE_DEFAULT: IN_STORE,
  ONLINE_PURCHASE_TYPE_DEFAULT: ONLINE,
  DEFAULT_WALLET_PURCHASE_TYPE: WALLET,
} = UserSettingType;

const saved = (value: string): GivenAnswer => ({
  data: [IN_STORE, ONLINE, WALLET].map((settingName) => ({ settingName, value })),
});

/** Answers each request with the next of the given answers. The last one is repeated. */
const inTurn =
  (...given: GivenAnswer[]) =>
  () =>
    (given.length > 1 ? given.shift() : given[0]) ?? {};

const customer = {
  customerSpend: { currency: 'GBP', rewardsPercentageEarnRate: 2 } as CustomerSpend,
  customerPlan: {},
};
const withGoogle = { cardPushStatus: { activeWallet: 'google' } as RootState['settings']['cardPushStatus'] };

const show = (Shown: () => React.JSX.Element, answers: GivenAnswers, spend?: Partial<RootState['spend']>) =>
  render(<Shown />, {
    sagas: [watchSettingsSagas],
    answers,
    state: { customer, settings: withGoogle, spend },
  });

describe.each([
  {
    Shown: DefaultPurchaseSettings,
    settingNames: [IN_STORE, ONLINE, WALLET],
    navigatedFrom: 'DefaultPurchaseSettings',
    now: /will earn 2% back/,
    later: /incur a £2.50 fee.* Transactions under £10 will default to Pay now/,
  },
  {
    Shown: VarboUnlockedScreen,
    settingNames: [WALLET, IN_STORE, ONLINE],
    navigatedFrom: 'VarboUnlockedScreen',
    now: /Google Pay transactions will be processed as Pay now and you'll earn 2% back/,
    later: /Google Pay .* over 6 weeks for a £2.50 fee, unless you spend under £10/,
  },
])('on $navigatedFrom', ({ Shown, settingNames, navigatedFrom, now, later }) => {
  test.each([
    ['BNPL', { terms: later, changeToPurchaseType: 'VARBO_NOW', payin_1_payin4: 'payin1' }],
    ['VARBO_NOW', { terms: now, changeToPurchaseType: 'BNPL', payin_1_payin4: 'payin4' }],
    ['', { terms: now, changeToPurchaseType: 'VARBO_NOW', payin_1_payin4: 'payin1' }],
  ])('the default "%s" is explained, and another is proposed', async (value, expected) => {
    const { user, navigation: own } = await show(Shown, { [SETTINGS]: value ? saved(value) : { data: [] } });
    expect(await screen.findByText(expected.terms)).toBeVisible();
    const choice = screen.getByRole('switch', { name: 'Pay over 6 weeks', checked: value === 'BNPL' });
    await user.press(choice);
    expect(own.navigate.mock.calls).toEqual([
      [
        'UnlockedConfirmationScreen',
        {
          changeToPurchaseType: expected.changeToPurchaseType,
          settingNames,
          navigatedFrom,
          variant: { wallet: 'google', payin_1_payin4: expected.payin_1_payin4 },
        },
      ],
    ]);
  });

  test('if the answer to a change is lost, the switch shows the setting that is really saved', async () => {
    const { user, dispatch } = await show(Shown, {
      // Two fetches of the settings fail: one at the end of the change, and then one by the screen.
      [SETTINGS]: inTurn(saved('BNPL'), { status: 500 }, { status: 500 }, saved('VARBO_NOW')),
      'other calls': 'no answer',
    });
    await screen.findByRole('switch', { checked: true });
    await act(async () => dispatch(updateMultipleUserSettings.start({ settingNames, value: 'VARBO_NOW' })));
    await user.press(await screen.findByRole('button', { name: 'Try again' }));
    expect(await screen.findByRole('switch', { checked: false })).toBeEnabled();
  });
});

describe('confirming another default', () => {
  const confirmation = async (changeToPurchaseType: string, country: CountryCode, hasSigned = false) => {
    const app = await render(<VarboUnlockedConfirmationScreen />, {
      params: {
        changeToPurchaseType,
        settingNames: [IN_STORE, ONLINE],
        navigatedFrom: 'VarboUnlockedScreen',
      },
      state: { app: { country }, customer, spend: { customerHasSignedAnyRCA: hasSigned } },
    });
    app.navigation.goBack.mockImplementation(() => app.navigation.isFocused.mockReturnValue(false));
    return {
      ...app,
      confirm: () => app.user.press(screen.getByRole('button', { name: /^Confirm/ })),
      changes: () => app.actions.filter(updateMultipleUserSettings.start.match).map(({ payload }) => payload),
    };
  };

  test.each([
    ['VARBO_NOW', CountryCode.GB, false],
    ['BNPL', CountryCode.GB, true],
    ['BNPL', CountryCode.US, false],
  ])(
    'saves %s just once despite a double tap (country %s, agreement signed before: %s)',
    async (value, country, hasSigned) => {
      const { confirm, changes, navigation: own } = await confirmation(value, country, hasSigned);
      await confirm();
      await confirm();
      expect(changes()).toEqual([{ settingNames: [IN_STORE, ONLINE], value }]);
      expect(own.goBack).toHaveBeenCalledTimes(1);
      expect(own.navigate).not.toHaveBeenCalled();
    },
  );

  test.each([
    [CountryCode.GB, true],
    [CountryCode.IE, false],
  ])('in country %s saves nothing without a signature (signed: %s)', async (country, isSigned) => {
    const { confirm, changes, navigation: own } = await confirmation('BNPL', country);
    await confirm();
    expect(changes()).toEqual([]);
    const [route, { runWhenDone }] = own.navigate.mock.lastCall ?? [];
    expect(route).toBe('RCAAgreementTerms');
    await act(async () => runWhenDone(isSigned));
    expect(changes()).toEqual(isSigned ? [{ settingNames: [IN_STORE, ONLINE], value: 'BNPL' }] : []);
    expect(navigate).toHaveBeenCalledWith('VarboUnlockedScreen');
  });
});

test('customers can confirm paying later only after the terms of their own plan are loaded', async () => {
  const loanProducts = [{ code: 'payIn4Over6w50dwn', downpaymentPercent: 50 }];
  const { user } = await render(<VarboUnlockedConfirmationScreen />, {
    sagas: [watchCustomerSagas],
    params: { changeToPurchaseType: 'BNPL', settingNames: [IN_STORE], navigatedFrom: 'VarboUnlockedScreen' },
    state: { customer: { customerSpend: customer.customerSpend } },
    answers: {
      'GET /customer-api/customer-plan': inTurn(
        { status: 500 },
        { data: { data: { product: { loanProducts } } } },
      ),
    },
  });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  expect(await screen.findByText(/you'll pay 50% up front/)).toBeVisible();
});

test('the back button takes customers who came from the dashboard back to it', async () => {
  const pressBack = watchBackButton();
  const origin = { purchaseDefaultSettingOrigin: RouteNames.DASHBOARD };
  const { getState } = await show(DefaultPurchaseSettings, { [SETTINGS]: saved('BNPL') }, origin);
  await pressBack();
  expect(navigate).toHaveBeenCalledWith('TabStack', {
    screen: 'ShopStack',
    params: { screen: 'Dashboard', initial: false },
  });
  expect(getState().spend.purchaseDefaultSettingOrigin).toBeNull();
});
