import { ddWarn } from '@/services/logging';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend, SpendFee } from '@/shared/domain/customerRecords';
import { makeCustomerDetails, makeTransaction } from '@/testing/fixtures';
import { stateWith } from '@/testing/startSagas';
import {
  customerAvailablePurchaseTypesSelector,
  customerCurrencySelector,
  customerDefaultBNPLDownPaymentSelector,
  customerFormattedAddressSelector,
  customerLimitBuilderHasAllCompletedTasksSelector,
  customerNameSelector,
  customerOutstandingTasksSelector,
  customerPlanDefaultPurchaseFeeSelector,
  customerRewardsEnabledSelector,
  customerSupportChatAttributesSelector,
  generateTransactionFeeSelector,
  nonAffiliateRewardEarnRate,
  retailerSelectedFiltersSelector,
  shouldNavigateToAllDoneScreenSelector,
} from './selectors';

jest.mock('@/services/logging');

const withSpend = (customerSpend?: Partial<CustomerSpend>) =>
  stateWith({ customer: { customerSpend: customerSpend && { currency: 'GBP', ...customerSpend } } });
const withPlan = (customerPlan?: CustomerPlan) => stateWith({ customer: { customerPlan } });

test.each<[Partial<CustomerSpend> | undefined, string[]]>([
  [undefined, []],
  [{ purchaseTypes: { allowed: [{ type: 'PAY_IN_4' }, { type: 'PAY_IN_1' }] } }, ['PAY_IN_4', 'PAY_IN_1']],
  [{ purchaseTypes: {}, varboNowAvailable: true }, []],
  [{ varboNowAvailable: true, availableToSpend: 0 }, ['PAY_IN_1']],
  [{ varboNowAvailable: true, availableToSpend: 10 }, ['PAY_IN_1', 'PAY_IN_4']],
])('with %j the customer may pay by %j', (spend, types) => {
  expect(customerAvailablePurchaseTypesSelector(withSpend(spend), 'allowed')).toEqual(types);
});

test.each([
  [CountryCode.GB, 'GBP'],
  [CountryCode.IE, 'EUR'],
  [CountryCode.US, 'USD'],
])('in country %s amounts are in %s, until the back end names another currency', (country, currency) => {
  const state = stateWith({ app: { country } });
  expect(customerCurrencySelector(state)).toBe(currency);
  const customer = { ...state.customer, customerSpend: { currency: 'EUR' } as const };
  expect(customerCurrencySelector({ ...state, customer })).toBe('EUR');
});

test('a purchase costs the first fee that applies to its type and channel', () => {
  const fee = (amount: number, fields: Partial<SpendFee> = {}): SpendFee => ({
    applicable: true,
    purchaseType: 'BNPL',
    purchaseUnlockChannel: 'ONLINE',
    amount,
    ...fields,
  });
  const state = withSpend({
    fees: [fee(1, { applicable: false }), fee(2, { purchaseUnlockChannel: 'INSTORE' }), fee(3), fee(4)],
  });
  const online = { purchaseUnlockChannel: 'ONLINE' } as const;
  expect(generateTransactionFeeSelector({ ...online, purchaseUnlockMethod: 'BNPL' })(state)).toBe(3);
  expect(generateTransactionFeeSelector({ ...online, purchaseUnlockMethod: 'NOW' })(state)).toBe(0);
  const preparing = {
    ...state.spend,
    purchaseUnlockChannel: 'INSTORE',
    purchaseUnlockMethod: 'BNPL',
  } as const;
  expect(generateTransactionFeeSelector()({ ...state, spend: preparing })).toBe(2);
});

test('rewards are on while an active unlock spends them, and a rate of 0 is not replaced by the usual one', () => {
  const unlock = {
    purchaseUnlockChannel: 'ONLINE',
    purchaseUnlockType: 'RETAILER',
    withRewards: true,
  } as const;
  const enabled = (currentlyActive: boolean) =>
    customerRewardsEnabledSelector(withSpend({ unlock: { ...unlock, currentlyActive } }));
  expect([enabled(true), enabled(false)]).toEqual([true, false]);
  expect(nonAffiliateRewardEarnRate(withSpend())).toBe(0.5);
  expect(
    nonAffiliateRewardEarnRate(withSpend({ rewardsEarnRate: { rewardsPercentEarnRateNonAffiliate: 0 } })),
  ).toBe(0);
});

test('a plan without a product has the usual terms, a product without a fee is reported', () => {
  expect(customerPlanDefaultPurchaseFeeSelector(withPlan({}))).toBe(2.5);
  expect(customerDefaultBNPLDownPaymentSelector(withPlan({}))).toBe(25);
  expect(ddWarn).not.toHaveBeenCalled();

  const state = withPlan({
    product: {
      productFees: { defaultPurchaseFee: 0 },
      loanProducts: [
        { code: 'payIn4Over3m25dwn', downpaymentPercent: 25 },
        { code: 'payIn4Over6w50dwn', downpaymentPercent: 50 },
      ],
    },
  });
  expect(customerDefaultBNPLDownPaymentSelector(state)).toBe(50);
  expect(customerPlanDefaultPurchaseFeeSelector(state)).toBe(0);
  expect(ddWarn).toHaveBeenCalledTimes(1);
});

test.each([
  ['Sam', 'Sam'],
  ['', 'Samuel Jones'],
])('a customer who prefers "%s" signs as %s', (preferredName, defaultSignature) => {
  const customerDetails = makeCustomerDetails({ preferredName });
  expect(customerNameSelector(stateWith({ customer: { customerDetails } }))).toMatchObject({
    defaultSignature,
    fullName: 'Samuel Jones',
  });
});

test('the address is written line by line', () => {
  const address = [
    { addressLine1: '1 High St', addressLine2: '', city: 'Leeds', postalCode: 'LS1', country: {} },
  ];
  const customerDetails = makeCustomerDetails({ address });
  expect(customerFormattedAddressSelector(stateWith({ customer: { customerDetails } }))).toBe(
    '1 High St\n\nLEEDS\nLS1\n',
  );
  expect(customerFormattedAddressSelector(stateWith())).toBe('');
});

test('card, plan and profile decide which tasks are left and whether the all-done screen opens', () => {
  const state = (idvRequired: boolean, hasActivePaymentCard: boolean, activeRouter: 'APP' | 'GUEST') =>
    stateWith({
      auth: { activeRouter },
      customer: {
        customerSpend: { currency: 'GBP', hasActivePaymentCard, idvRequired: true },
        customerPlan: { idvRequired },
        customerDetails: makeCustomerDetails({ idvRequired: true, emailVerificationRequired: false }),
      },
    });
  expect(customerOutstandingTasksSelector(state(true, false, 'APP'))).toEqual({
    DEBIT_CARD_REQUIRED: true,
    IDV_REQUIRED: true,
    EMAIL_VERIFICATION_REQUIRED: false,
  });
  const allDone = [
    state(false, false, 'APP'),
    state(false, true, 'GUEST'),
    state(false, true, 'APP'),
    state(true, false, 'APP'),
  ].map(shouldNavigateToAllDoneScreenSelector);
  expect(allDone).toEqual([true, true, false, false]);
});

test('the tasks for a higher limit do not count as complete before they are known', () => {
  expect(customerLimitBuilderHasAllCompletedTasksSelector(stateWith())).toBe(false);
  const limitBuilder = { tasks: [] };
  expect(customerLimitBuilderHasAllCompletedTasksSelector(stateWith({ customer: { limitBuilder } }))).toBe(
    true,
  );
});

test('the checked filters come with their query parameters', () => {
  const retailerFilters = [
    { value: 'vouchers', checked: true },
    { value: 'lowerFees', checked: false },
  ] as const;
  const state = stateWith({ customer: { retailerFilters: [...retailerFilters] } });
  expect(retailerSelectedFiltersSelector(state)).toEqual({
    selectedFilters: [retailerFilters[0]],
    selectedParams: { vouchers: true },
  });
});

test('support sees the last four digits of a card and the latest purchase', () => {
  const open = makeTransaction({ displayName: 'Open' });
  const closed = makeTransaction({ displayName: 'Closed', status: 'COMPLETE' });
  const attributes = (openTransaction: (typeof open)[]) =>
    customerSupportChatAttributesSelector(
      stateWith({
        customer: {
          transactionHistory: { allTransactions: [closed], openTransaction },
          debitCard: { cardType: 'visa', cardNumber: '4000000000004242', cardExpDate: '0130' },
          virtualCard: { PAN: '5000000000001234', cardExpDate: '0130' },
        },
      }),
    );
  expect(attributes([open])).toMatchObject({
    card_number: 'xxxxxxxxxxxx4242',
    virtual_card_PAN: 'xxxxxxxxxxxx1234',
    last_purchase_retailer_name: 'Open',
    total_number_of_transactions: 1,
  });
  expect(attributes([]).last_purchase_retailer_name).toBe('Closed');
  expect(customerSupportChatAttributesSelector(stateWith()).card_number).toBeUndefined();
});
