import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend, SpendFee } from '@/shared/domain/customerRecords';
import type { RootState } from '@/state/rootState';
import { makeInstalment, makeRetailer, makeTransaction } from '@/testing/fixtures';
import { stateWith } from '@/testing/startSagas';
import { generateInstalmentsLedgerMultiPaySelector } from './payNow/selectors';
import {
  customerAvailablePurchaseProductsSelector,
  getPurchaseProduct,
  productTransactionFeeSelector,
  retailerPurchaseUnlockProductSelector,
} from './products/selectors';
import type { PurchaseProduct } from './products/types';
import { commonPurchaseButtonTapPropertiesSelector } from './tracking/selectors';
import {
  inStoreNewEcjSelector,
  inStoreSelector,
  preSelectedPurchaseMethod,
  retailerUnlockRetailPurchaseSelector,
} from './unlock/selectors';

const product = (code: PurchaseProduct['code'], name = ''): PurchaseProduct => ({
  code,
  name,
  fees: { instore: 1, online: 2 },
  status: { allowed: true },
});
const fetched = { debits: [product('payInOne')], loans: [product('payIn4Over6w25dwn')] };
const customerSpend: CustomerSpend = { currency: 'GBP' };

describe('the products that a customer may pay with', () => {
  const fee = (applicable: boolean, amount: number): SpendFee => ({
    applicable,
    amount,
    purchaseType: 'VARBO_NOW',
    purchaseUnlockChannel: 'ONLINE',
  });

  test('are those that were fetched, once it is known what the customer may spend', () => {
    const spend = { purchaseProducts: fetched };
    expect(customerAvailablePurchaseProductsSelector(stateWith({ spend }))).toEqual([]);
    const state = stateWith({ spend, customer: { customerSpend } });
    expect(customerAvailablePurchaseProductsSelector(state)).toEqual([...fetched.debits, ...fetched.loans]);
  });

  test('are two stand-ins with the fees of the spend record until the real ones are fetched', () => {
    const customer = {
      customerSpend: {
        ...customerSpend,
        varboNowAvailable: true,
        availableToSpend: 0,
        fees: [fee(false, 1.5), fee(true, 0.99), fee(true, 2)],
      },
      customerPlan: { firstInstalmentFraction: 0.25 },
    };
    const payNow = {
      code: 'payInOne_legacy',
      name: 'Pay now',
      fees: { instore: 0, online: 0.99 },
      status: { allowed: true },
    };
    expect(customerAvailablePurchaseProductsSelector(stateWith({ customer }))).toEqual([
      payNow,
      {
        code: 'payIn4Over6w_legacy',
        name: 'Pay in 4',
        fees: { instore: 0, online: 0 },
        status: { allowed: false },
        downPayment: 0.25,
      },
    ]);
    const withoutPlan = stateWith({ customer: { ...customer, customerPlan: undefined } });
    expect(customerAvailablePurchaseProductsSelector(withoutPlan)).toEqual([payNow]);
  });

  test('stay the same array when something else about the purchase changes', () => {
    const state = stateWith({ customer: { customerSpend } });
    const later = { ...state, spend: { ...state.spend, calendarOpen: true } };
    expect(customerAvailablePurchaseProductsSelector(later)).toBe(
      customerAvailablePurchaseProductsSelector(state),
    );
  });
});

test('once the card is enabled, the unlock decides on the product, whatever the customer has chosen', () => {
  const chosen = product('payIn4Over3m25dwn');
  const withUnlock = (unlock: object, purchaseProducts?: typeof fetched) =>
    stateWith({
      customer: { customerSpend: { ...customerSpend, unlock } as CustomerSpend, customerPlan: {} },
      spend: { purchaseUnlockProduct: chosen, ...(purchaseProducts && { purchaseProducts }) },
    });
  const codeOf = (state: RootState) => retailerPurchaseUnlockProductSelector(state)?.code;
  expect(codeOf(withUnlock({ loanProductCode: 'payIn4Over6w25dwn' }, fetched))).toBe('payIn4Over6w25dwn');
  expect(codeOf(withUnlock({ withVarboNow: true }, fetched))).toBe('payInOne');
  expect(codeOf(withUnlock({}, fetched))).toBe('payIn4Over6w25dwn');
  expect(codeOf(withUnlock({ withVarboNow: true }))).toBe('payInOne_legacy');
  expect(codeOf(withUnlock({}))).toBe('payIn4Over6w_legacy');
  expect(codeOf(withUnlock({ loanProductCode: 'payIn4Over6w50dwn' }, fetched))).toBeUndefined();
  expect(codeOf(withUnlock({ loanProductCode: 'payIn4Over6w50dwn' }))).toBe('payIn4Over6w_legacy');
  expect(codeOf(withUnlock({ loanProductCode: 'payIn4Over3m25dwn' }))).toBeUndefined();
  expect(codeOf(stateWith({ spend: { purchaseUnlockProduct: chosen } }))).toBe('payIn4Over3m25dwn');
});

test('who has chosen to pay a quarter at once does not pay a half, even if only that is offered now', () => {
  const quarter = { ...product('payIn4Over6w25dwn'), downPayment: 0.25 };
  const half = { ...product('payIn4Over6w50dwn'), downPayment: 0.5 };
  const state = stateWith({
    customer: { customerSpend },
    spend: { purchaseUnlockProduct: quarter, purchaseProducts: { debits: [], loans: [half] } },
  });
  expect(retailerPurchaseUnlockProductSelector(state)).toBe(quarter);
});

test('of several products with the same code, the last one counts', () => {
  const last = product('payInOne', 'last');
  expect(getPurchaseProduct([product('payInOne', 'first'), last], 'payInOne')).toBe(last);
  expect(getPurchaseProduct([last], 'payIn4Over6w25dwn')).toBeNull();
});

test('the fee depends on the channel, and is the online fee until a channel is chosen', () => {
  const feeIn = (purchaseUnlockChannel: 'NONE' | 'INSTORE') =>
    productTransactionFeeSelector(stateWith({ spend: { purchaseUnlockChannel } }), product('payInOne'));
  expect(feeIn('INSTORE')).toBe(1);
  expect(feeIn('NONE')).toBe(2);
  expect(productTransactionFeeSelector(stateWith(), null)).toBe(0);
});

test.each([
  [false, true, 'INSTORE', 'NONE'],
  [true, true, 'INSTORE', 'NOW'],
  [true, true, 'ONLINE', 'BNPL'],
  [true, false, 'ONLINE', 'NONE'],
] as const)(
  'with Varbo Express on: %p and the settings known: %p, the default way to pay %s is %s',
  (isOn, areUserSettingsKnown, purchaseUnlockChannel, method) => {
    const settingName = 'IN_STORE_PURCHASE_TYPE_DEFAULT';
    const state = stateWith({
      flags: { [BooleanFlag.VARBO_EXPRESS_ENABLED]: isOn },
      spend: { purchaseUnlockChannel },
      settings: {
        areUserSettingsKnown,
        userSettings: { [settingName]: { settingName, value: 'VARBO_NOW', requiresPrompt: false } },
      },
    });
    expect(preSelectedPurchaseMethod(state)).toBe(method);
  },
);

test.each([
  ['RETAILER', 'NONE', 'instore', 'online', true],
  ['RETAILER', 'INSTORE', 'online', 'instore', false],
  ['RETAILER', 'NONE', 'both', 'instore', true],
  ['RETAILER', 'NONE', 'both', 'online', false],
  ['ANYWHERE', 'INSTORE', 'online', 'online', true],
  ['ANYWHERE', 'ONLINE', 'instore', 'instore', false],
] as const)(
  'a purchase of type %s, with channel %s, shop type %s and open tab %s, is made in store: %p',
  (purchaseUnlockType, purchaseUnlockChannel, storeType, storefrontStore, isInStore) => {
    const retailer = makeRetailer({ storeType });
    const state = stateWith({
      spend: { purchaseUnlockType, purchaseUnlockChannel, retailer },
      spendPersist: { currentRetailer: retailer },
      customer: { storefrontStore },
    });
    expect(inStoreSelector(state)).toBe(isInStore);
    expect(inStoreNewEcjSelector(state)).toBe(isInStore);
  },
);

test('a payment for several purchases says how many instalments of each are paid', () => {
  const due = (customerLedgerId: string, paymentDate: string, missedPayment = false) =>
    makeInstalment({ customerLedgerId, paymentDate, missedPayment });
  const schedules = [
    [due('A', '2024-04-10', true), due('A', '2024-05-10')],
    [due('B', '2024-05-03'), due('B', '2024-05-17')],
    [due('C', '2024-07-10')],
  ];
  const state = stateWith({
    customer: {
      transactionHistory: {
        openTransaction: schedules.map((paymentSchedule) => makeTransaction({ paymentSchedule })),
      },
    },
    spend: { calendarViewType: 'monthly', monthlyViewSelectedDate: '2024-05-01' },
  });
  const ledgersOf = (option: 'PAY_OVERDUE' | 'PAY_SELECTED_PERIOD' | 'PAY_ALL_OUTSTANDING') =>
    generateInstalmentsLedgerMultiPaySelector(state, option)?.map(
      ({ ledgerId, instalmentsToPay }) => `${ledgerId} ${instalmentsToPay}`,
    );
  expect(ledgersOf('PAY_OVERDUE')).toEqual(['A 1']);
  expect(ledgersOf('PAY_SELECTED_PERIOD')).toEqual(['A 2', 'B 2']);
  expect(ledgersOf('PAY_ALL_OUTSTANDING')).toEqual(['A 2', 'B 2', 'C 1']);
});

test('the events of a purchase tell analytics where the customer is buying', () => {
  const currentRetailer = { id: 7, companyName: 'Shop', storeType: 'both' } as const;
  const propertiesOf = (purchaseUnlockType: 'NONE' | 'ANYWHERE' | 'RETAILER', isNewJourney: boolean) =>
    commonPurchaseButtonTapPropertiesSelector(
      stateWith({
        spend: { purchaseUnlockType },
        spendPersist: { currentRetailer },
        flags: { [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: isNewJourney },
      }),
    );
  expect(propertiesOf('RETAILER', true)).toEqual({
    event_type: 'button_tap',
    domain: 'spend',
    feature: 'purchase',
    sub_feature: 'new_ecj_varbo_merchant',
    retailer: 'Shop',
    retailer_id: 7,
    storeType: 'both',
    storefront: 'online',
  });
  expect(propertiesOf('ANYWHERE', false)).toMatchObject({
    sub_feature: 'ecj_varbo_anywhere',
    retailer: 'varbo_anywhere',
  });
  expect(propertiesOf('NONE', false)).toMatchObject({ sub_feature: '', retailer: '' });
});

test('the page of one shop is never opened for another', () => {
  const spend = { unlockRetailerId: 7, unlockRetailPurchase: { redirectUrl: 'https://seven' } };
  const at = (id: number) => stateWith({ spend, spendPersist: { currentRetailer: { id } } });
  expect(retailerUnlockRetailPurchaseSelector(at(7))).toEqual({ redirectUrl: 'https://seven' });
  expect(retailerUnlockRetailPurchaseSelector(at(8))).toBeUndefined();
});
