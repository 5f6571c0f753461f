import { screen, within } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import * as navigation from '@/shared/navigation/navigation';
import { logOutRequest } from '@/state/auth/actions';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { SettingsScreen } from './SettingsScreen';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
beforeEach(() => navigate.mockClear());

type State = NonNullable<NonNullable<Parameters<typeof render>[1]>['state']>;

const withCard = { customerSpend: { hasActivePaymentCard: true } as CustomerSpend };
const withoutCard = { customerSpend: { hasActivePaymentCard: false } as CustomerSpend };
const british = {
  [BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN]: true,
  [BooleanFlag.ONBOARDING_DEBIT_CARD_JOURNEY]: true,
  [BooleanFlag.ONBOARDING_OPTIMISATION]: true,
  [BooleanFlag.SHOW_REFERRAL]: true,
};
const american = { [BooleanFlag.SEPARATE_LINKED_CARDS_SCREEN]: true };
const everything = {
  ...british,
  [BooleanFlag.ANNUAL_STATEMENTS]: true,
  [BooleanFlag.CONNECTED_YAPILY_INSTITUTIONS]: true,
  [BooleanFlag.ICON_SWITCHER]: true,
  [BooleanFlag.LIMIT_BUILDER]: true,
  [BooleanFlag.OPEN_BANKING_V2]: true,
  [BooleanFlag.PAYMENTS_SUBSCRIPTIONS_ENABLED]: true,
};
const connected = {
  ...withCard,
  customerDetails: makeCustomerDetails({ openBankingAllowed: true, openBankingConnected: true }),
};

/** Every row but "Log out", with the route that a press on it opens. */
async function destinations(user: Awaited<ReturnType<typeof render>>['user']) {
  const rows = screen.getAllByTestId(/^settings-item-(?!logout)((?!-new).)+$/);
  const found: Record<string, unknown> = {};
  for (const row of rows) {
    navigate.mockClear();
    await user.press(row);
    found[String(within(row).getByText(/./).props.children)] = navigate.mock.lastCall?.[0];
  }
  return found;
}

test.each<[string, State, Record<string, string | undefined>]>([
  [
    'a British customer',
    { customer: withCard, flags: british },
    {
      'Personal details': 'ProfileScreen',
      'Varbo card': 'VarboCard',
      'Debit card': 'LinkedCard',
      'Privacy settings': 'AdvancedSettingsScreen',
      'Refer and earn': 'ReferAFriend',
    },
  ],
  [
    'a British customer without a card',
    { customer: withoutCard, flags: british },
    {
      'Personal details': 'ProfileScreen',
      'Varbo card': 'WhatsLeft',
      'Add Debit Card': 'DebitCardEducation',
      'Privacy settings': 'AdvancedSettingsScreen',
      'Refer and earn': 'ReferAFriend',
    },
  ],
  [
    'a British customer whose card is not known yet',
    { flags: british },
    {
      'Personal details': 'ProfileScreen',
      'Varbo card': 'VarboCard',
      'Debit card': 'LinkedCard',
      'Privacy settings': 'AdvancedSettingsScreen',
      'Refer and earn': 'ReferAFriend',
    },
  ],
  [
    'an American customer without a card',
    { app: { country: CountryCode.US }, customer: withoutCard, flags: american },
    {
      'Personal details': 'ProfileScreen',
      'Varbo card': 'OutstandingTasks',
      'Add Debit Card': 'UpdatedCard',
      'Privacy settings': 'AdvancedSettingsScreen',
    },
  ],
  [
    'a British customer who has everything',
    { customer: connected, flags: everything },
    {
      'Personal details': 'ProfileScreen',
      'Annual Statements': 'AnnualStatementScreen',
      'Varbo card': 'VarboCard',
      'Debit card': 'LinkedCard',
      'Connected accounts': 'OpenBankingConnectedAccounts',
      Limit: 'CreditLimit',
      'Privacy settings': 'AdvancedSettingsScreen',
      'App Icon': 'ChangeAppIcon',
      'Refer and earn': 'ReferAFriend',
    },
  ],
  [
    'an American customer who has everything',
    {
      app: { country: CountryCode.US },
      customer: connected,
      flags: { ...everything, [BooleanFlag.CONNECTED_YAPILY_INSTITUTIONS]: false },
    },
    {
      'Personal details': 'ProfileScreen',
      'Varbo card': 'VarboCard',
      'Debit card': 'LinkedCard',
      'Connect my account': 'PlaidStart',
      Limit: 'CreditLimit',
      'Privacy settings': 'AdvancedSettingsScreen',
      'App Icon': 'ChangeAppIcon',
      Subscription: 'SubscriptionDetailsScreen',
      'Refer and earn': 'ReferAFriend',
    },
  ],
])('My Account has the right rows for %s', async (_, state, expected) => {
  const { user } = await render(<SettingsScreen />, { state });
  expect(await destinations(user)).toEqual(expected);
});

test('rows that were never opened are marked as new, and bank access that expires soon as urgent', async () => {
  await initMixpanel(undefined, 'token');
  const customerDetails = makeCustomerDetails({
    openBankingAllowed: true,
    openBankingAccountAccessExpiring: true,
  });
  const { user } = await render(<SettingsScreen />, {
    state: {
      customer: { customerDetails },
      flags: everything,
      viewed: { [VIEWED_ITEM.REFER_A_FRIEND_SCREEN]: true },
    },
  });
  expect(screen.getAllByTestId(/-new$/)).toHaveLength(2);
  expect(screen.queryByTestId('settings-item-refer-new')).toBeNull();
  expect(screen.getByTestId('exclamation-mark')).toBeVisible();
  await user.press(screen.getByText('Connect my account'));
  expect(told('analytics', 'track').at(-1)).toEqual([
    'settings_open_banking',
    { event_type: 'button_tap', sub_feature: 'open_banking', screen_name: 'settings', provider: 'Plaid' },
  ]);
});

test.each<[CountryCode, string | undefined, string | null]>([
  [CountryCode.GB, 'varbo-x-standard', 'Varbo Bedrock'],
  [CountryCode.IE, 'varbo-summit-2', 'Varbo Keystone'],
  [CountryCode.GB, 'varbo-sprout', 'Varbo Sprout'],
  [CountryCode.GB, 'varbo', 'Varbo'],
  [CountryCode.GB, undefined, null],
  [CountryCode.US, 'varbo-sprout', null],
])('in country %s the plan %s is called %s', async (country, code, name) => {
  const state = { app: { country }, customer: { customerPlan: { product: { code } } } };
  await render(<SettingsScreen />, { state });
  expect(screen.queryByTestId('product-info-text')?.props.children ?? null).toBe(name);
});

test('My Account shows its owner’s name, and logs them out', async () => {
  const customer = { customerDetails: makeCustomerDetails({ preferredName: '' }) };
  const { user, actions } = await render(<SettingsScreen />, { state: { customer } });
  expect(screen.getByText('Samuel Jones')).toBeVisible();
  await user.press(screen.getByText('Log out'));
  expect(actions.at(-1)).toEqual(logOutRequest());
});

test.each<[string, State['customer'], number]>([
  ['is fetched once', withCard, 1],
  ['is fetched again at each return as long as it is unknown', undefined, 2],
])('what may be spent in the current shop %s', async (_, customer, times) => {
  const state = { customer, spendPersist: { currentRetailer: { id: 7, departmentId: 2 } } };
  const { actions, leave, navigation, rerender } = await render(<SettingsScreen />, { state });
  await leave();
  navigation.isFocused.mockReturnValue(true);
  await rerender(<SettingsScreen />);
  expect(actions.filter(fetchCustomerSpend.start.match)).toEqual(
    Array(times).fill(fetchCustomerSpend.start({ retailerId: 7, departmentId: 2 })),
  );
});
