import { BooleanFlag } from '@/services/flags/flagKeys';
import { setAppCountry } from '@/state/app/actions';
import {
  fetchCustomerDetails,
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchRegenerateCard,
  fetchTransactionDetail,
  fetchTransactionHistory,
  fetchVirtualCard,
  refreshOutstandingTasks,
} from '@/state/customer/actions';
import {
  allTransactionsHistoryByDaySelector,
  customerNextTransactionPaymentSelector,
  openInstallmentsSelector,
  openTransactionsSelector,
  overdueInstallmentsTotalDueSelector,
} from '@/state/customer/purchaseSelectors';
import type { TransactionHistoryQuery } from '@/state/customer/types';
import { customerAvailablePurchaseProductsSelector } from '@/state/spend/products/selectors';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import {
  fetchSnoozeAllowedMultipleTransactions,
  setSnoozeAllowedTransactions,
} from '@/state/spend/snooze/actions';
import { makeCustomerDetails, makeInstalment, makeTransaction } from '@/testing/fixtures';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from './customerSagas';

const SPEND = 'GET /customer-api/v2/spend';
const HISTORY = 'GET /customer-api/v2/transactionhistory';
const DETAILS = 'GET /customer-api/customer';
const CARD = 'GET /customer-api/virtualcarddetail';

const start = (given: Parameters<typeof startSagas>[1]) => startSagas([watchCustomerSagas], given);

test('the app knows who the customer is, what they may spend and what they have bought', async () => {
  const app = start(signInAs('felix@varbo.example'));
  app.dispatch(refreshOutstandingTasks());
  app.dispatch(fetchVirtualCard.start());
  app.dispatch(fetchTransactionDetail.start());
  app.dispatch(fetchTransactionHistory.start({ page: 1 }));
  const operations = [fetchCustomerSpend, fetchCustomerPlan, fetchCustomerDetails, fetchVirtualCard];
  for (const { success } of operations) await app.until(success);
  await app.until(fetchTransactionDetail.success);
  await app.until(fetchTransactionHistory.success);

  const { customer } = app.getState();
  expect(customer).toMatchObject({
    customerDetails: { firstName: 'Felix', emailVerificationRequired: false },
    customerPlan: { product: { code: 'varbo-x-standard' } },
    customerSpend: { currency: 'GBP', hasActivePaymentCard: true },
    virtualCard: { publicToken: expect.any(String) },
    transactionDetail: { currency: 'GBP' },
  });
  expect(customer.transactionHistory?.allTransactions).toHaveLength(10);

  const { PAN = '', cardExpDate = '', publicToken } = customer.virtualCard ?? {};
  await app.carryOut(fetchRegenerateCard.start({ PAN, cardExpDate, publicToken }), fetchRegenerateCard);
  expect(app.getState().customer.regenerateCard?.CVV).toMatch(/^\d{3}$/);
});

test('nothing is fetched for somebody who is not signed in', () => {
  const app = start({});
  app.dispatch(refreshOutstandingTasks());
  expect(app.actions).toEqual([refreshOutstandingTasks()]);
});

test('the stored spend record is replaced only when the answer has changed', async () => {
  let availableToSpend = 100;
  const app = start({ answers: { [SPEND]: () => ({ data: { currency: 'GBP', availableToSpend } }) } });
  const fetchSpend = async () => {
    await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
    return app.getState().customer.customerSpend;
  };
  const first = await fetchSpend();
  expect(await fetchSpend()).toBe(first);
  expect(app.getState().loading[fetchCustomerSpend.loadingKey]).toBe(false);
  availableToSpend = 80;
  expect(await fetchSpend()).toMatchObject({ availableToSpend: 80 });
});

test('the purchases list grows by the pages of its own filter, whatever other screens ask for', async () => {
  const app = start(signInAs('felix@varbo.example'));
  const look = async (query: TransactionHistoryQuery) => {
    await app.carryOut(fetchTransactionHistory.start(query), fetchTransactionHistory);
    return app.getState().customer;
  };
  const { ALL, CLOSED } = PurchaseFilter;
  await look({ page: 1, filter: ALL });
  const { purchasesList: twoPages } = await look({ page: 2, filter: ALL });
  expect(twoPages?.allTransactions).toHaveLength(20);

  const year = { startDate: '2024-09-01', endDate: '2099-08-31' };
  await look({ page: 1 });
  await look({ page: 5 });
  const { purchasesList, statementPurchases } = await look({ page: 1, ...year, noSnooze: true });
  expect(purchasesList).toBe(twoPages);
  expect(statementPurchases?.allTransactions).toHaveLength(10);
  // Asked for page 7, the list still fetches its third page, so that no purchase is left out.
  const { allTransactions = [] } = (await look({ page: 7, filter: ALL })).purchasesList ?? {};
  expect(new Set(allTransactions.map(({ gpsTransactionId }) => gpsTransactionId)).size).toBe(30);

  app.dispatch(fetchTransactionHistory.start({ page: 1, filter: CLOSED }));
  expect(app.getState().customer.purchasesList).toBeUndefined();
  app.dispatch(fetchTransactionHistory.start({ page: 1 }));
  await new Promise((resolve) => setTimeout(resolve));
  const closed = app.getState().customer.purchasesList?.allTransactions ?? [];
  expect(closed.map(({ owingAmount }) => owingAmount)).toEqual(Array(10).fill(0));
});

test.each([
  [{ page: 1 }, { page: 1, filter: PurchaseFilter.CLOSED }],
  [{ page: 1, filter: PurchaseFilter.CLOSED }, { page: 1 }],
])('the newest answer sets the open purchases, whichever list it is for: %j, %j', async (list, other) => {
  let openTransaction = [makeTransaction()];
  const app = start({ answers: { [HISTORY]: () => ({ data: { data: { openTransaction } } }) } });
  const look = (query: TransactionHistoryQuery) =>
    app.carryOut(fetchTransactionHistory.start(query), fetchTransactionHistory);
  await look(list);
  openTransaction = [];
  await look(other);
  openTransaction = [makeTransaction()];
  await look(list);
  expect(openTransactionsSelector(app.getState())).toEqual(openTransaction);
});

test('a purchase with broken dates does not break the list, nor what is due next', async () => {
  const due = { paymentSchedule: [makeInstalment({ paymentDate: '2031-01-05' })], owingAmount: 25 };
  const odd = [
    { ...makeTransaction({ gpsTransactionId: 'a' }), paymentSchedule: undefined, transactionDate: 'soon' },
    makeTransaction({ gpsTransactionId: 'b', paymentSchedule: [makeInstalment({ paymentDate: '?' })] }),
    { ...makeTransaction({ gpsTransactionId: 'c', dueDate: 'never' }), transactionDate: null },
  ];
  const purchases = [...odd, makeTransaction({ gpsTransactionId: 'd', dueDate: '2031-01-05', ...due })];
  for (const country of ['826', '840'] as const) {
    const data = { data: { allTransactions: purchases, openTransaction: purchases } };
    const app = start({ state: { app: { country } }, answers: { [HISTORY]: { data } } });
    const list = fetchTransactionHistory.start({ page: 1, filter: PurchaseFilter.ALL });
    await app.carryOut(list, fetchTransactionHistory);
    const state = app.getState();
    const days = allTransactionsHistoryByDaySelector(state);
    expect(days.flatMap((day) => day.data)).toHaveLength(4);
    expect(openInstallmentsSelector(state)).toEqual(due.paymentSchedule);
    expect(customerNextTransactionPaymentSelector(state)?.gpsTransactionId).toBe('d');
  }
});

test('if an instalment comes without its amount, its original amount is due', async () => {
  const missed = makeInstalment({ missedPayment: true, scheduleAmount: 20, originalInstalmentAmount: 25 });
  const amounts = [{}, { scheduleAmount: undefined }, { scheduleAmount: null }];
  const paymentSchedule = amounts.map((sent) => ({ ...missed, ...sent }));
  const openTransaction = [{ ...makeTransaction(), paymentSchedule }];
  const app = start({ answers: { [HISTORY]: { data: { data: { openTransaction } } } } });
  await app.carryOut(fetchTransactionHistory.start({ page: 1 }), fetchTransactionHistory);
  expect(overdueInstallmentsTotalDueSelector(app.getState())).toBe('70.00');
});

test('the fees and the unlock of one shop are never shown for another', async () => {
  const unlock = { currentlyActive: true, purchaseUnlockChannel: 'INSTORE', purchaseUnlockType: 'RETAILER' };
  const fees = [{ applicable: true, purchaseType: 'BNPL', purchaseUnlockChannel: 'INSTORE', amount: 2.5 }];
  const spend = { currency: 'GBP', fees, unlock, activePurchaseUnlock: { ...unlock, retailerId: 7 } };
  const app = start({
    answers: {
      [SPEND]: ({ query }) => (query.retailerId === '8' ? { status: 500, data: {} } : { data: spend }),
    },
  });
  const held = () => app.getState().customer.customerSpend;
  await app.carryOut(fetchCustomerSpend.start({ retailerId: 7 }), fetchCustomerSpend);
  const atSeven = held();
  expect(atSeven).toMatchObject({ fees, unlock });

  app.dispatch(fetchCustomerSpend.start({ retailerId: 8 }));
  await app.until(fetchCustomerSpend.error);
  expect(held()).toMatchObject({ currency: 'GBP', fees: null, unlock: null });
  expect(customerAvailablePurchaseProductsSelector(app.getState())).toEqual([]);

  await app.carryOut(fetchCustomerSpend.start({ retailerId: 7 }), fetchCustomerSpend);
  expect(held()).toEqual(atSeven);

  // Every answer names the unlock of retailer 7, but that only enables the card there.
  for (const elsewhere of [{ retailerId: 9 }, undefined]) {
    await app.carryOut(fetchCustomerSpend.start(elsewhere), fetchCustomerSpend);
    expect(held()).toMatchObject({ fees, unlock: null });
  }

  const anywhere = { ...unlock, purchaseUnlockType: 'ANYWHERE' };
  Object.assign(spend, { unlock: anywhere, activePurchaseUnlock: { ...anywhere, retailerId: null } });
  await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
  expect(held()).toMatchObject({ unlock: anywhere });
});

test('the card counts as enabled at a shop whose id comes as text', async () => {
  const unlock = { currentlyActive: true, purchaseUnlockChannel: 'ONLINE', purchaseUnlockType: 'RETAILER' };
  const activePurchaseUnlock = { ...unlock, retailerId: '7', departmentId: '2' };
  const app = start({ answers: { [SPEND]: { data: { currency: 'GBP', unlock, activePurchaseUnlock } } } });
  await app.carryOut(fetchCustomerSpend.start({ retailerId: 7 }), fetchCustomerSpend);
  const { customerSpend } = app.getState().customer;
  expect(customerSpend).toMatchObject({ unlock, activePurchaseUnlock: { retailerId: 7, departmentId: 2 } });
});

test('if the spend record cannot be fetched, the error names the retailer', async () => {
  const app = start({
    answers: { [SPEND]: { status: 406, data: { error: { displayMessage: 'Not here' } } } },
  });
  app.dispatch(fetchCustomerSpend.start({ retailerId: 7, departmentId: 2 }));
  const { payload } = await app.until(fetchCustomerSpend.error);
  expect(payload).toMatchObject({
    message: 'Not here',
    statusCode: 406,
    additionalData: { retailerId: 7, departmentId: 2 },
  });
  expect(app.getState().customer.customerSpend).toBeUndefined();
});

test.each([
  ['changes to the US for a customer there', [{ country: { numericCode: 840 } }], ['840']],
  ['changes to Ireland for a customer there', [{ country: { numericCode: '372' } }], ['372']],
  ['stays for a customer who lives in it', [{ country: { numericCode: 826 } }], []],
  ['stays for a customer who lives where there is no Varbo', [{ country: { numericCode: 250 } }], []],
  ['stays for a customer without an address', [], []],
])('the country of the app %s', async (_, address, countries) => {
  const app = start({
    // The country that a developer has chosen to look at doesn't count.
    state: { mock: { country: '372' } },
    answers: { [DETAILS]: { data: { data: { ...makeCustomerDetails(), address } } } },
  });
  app.dispatch(fetchCustomerDetails.start());
  await app.until(fetchCustomerDetails.success);
  expect(app.actions.filter(setAppCountry.match).map(({ payload }) => payload)).toEqual(countries);
});

test('until the customer’s address is known, the currency of their spend record sets the country', async () => {
  const app = start({ answers: { [SPEND]: { data: { currency: 'EUR' } } } });
  await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
  expect(app.getState().app.country).toBe('372');
});

test.each([
  ['a wallet needs one', true, 1],
  ['nobody needs one', undefined, 0],
] as const)(
  'if the card has no token and %s (%s), the customer’s details are fetched %i times',
  async (_, needsToken, count) => {
    const app = start({ answers: { [CARD]: { data: { data: { PAN: '1' } } }, [DETAILS]: 'no answer' } });
    app.dispatch(fetchVirtualCard.start(needsToken));
    await app.until(fetchVirtualCard.success);
    expect(app.actions.filter(fetchCustomerDetails.start.match)).toHaveLength(count);
  },
);

describe('what may be snoozed', () => {
  // The back end may write an id as a number.
  const open = { ...makeTransaction(), gpsTransactionId: 7 };
  const snoozeActions = async (
    { openTransaction = [open], canSnooze = true, isShown = true, noSnooze = false },
    times = 1,
  ) => {
    const app = start({
      state: {
        spend: { snoozePriorConfig: { snoozeEnabled: canSnooze, rcaSigned: true } },
        flags: { [BooleanFlag.PURCHASES_SCREEN_SNOOZE]: isShown },
      },
      answers: { [HISTORY]: { data: { data: { openTransaction } } } },
    });
    for (let time = 0; time < times; time += 1) {
      await app.carryOut(fetchTransactionHistory.start({ page: 1, noSnooze }), fetchTransactionHistory);
    }
    return app.actions.slice(2);
  };

  test('is fetched with the purchases each time, even if they have not changed', async () => {
    const ask = fetchSnoozeAllowedMultipleTransactions.start(['7']);
    expect(await snoozeActions({}, 2)).toEqual([ask]);
  });

  test('is nothing without open purchases', async () => {
    expect(await snoozeActions({ openTransaction: [] })).toEqual([setSnoozeAllowedTransactions({})]);
  });

  test.each([{ canSnooze: false }, { isShown: false }, { noSnooze: true }])(
    'is not fetched with %j',
    async (given) => {
      expect(await snoozeActions(given)).toEqual([]);
    },
  );
});
