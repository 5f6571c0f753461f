import { BooleanFlag } from '@/app/services/flags/flagKeys';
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
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import {
  fetchSnoozeAllowedMultipleTransactions,
  setSnoozeAllowedTransactions,
} from '@/state/spend/snooze/actions';
import { makeCustomerDetails, makeTransaction } from '@/testing/fixtures';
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
    transactionsHaveNextPage: true,
  });
  expect(customer.transactionHistory?.allTransactions).toHaveLength(10);

  const { PAN = '', cardExpDate = '', publicToken } = customer.virtualCard ?? {};
  await app.carryOut(fetchRegenerateCard.start({ PAN, cardExpDate, publicToken }), fetchRegenerateCard);
  expect(app.getState().customer.regenerateCard?.CVV).toMatch(/^\d{3}$/);
});

test('the same answer again leaves the held record alone, a changed one takes its place', async () => {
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

test('a filter shows its purchases alone, also when they were the last page before', async () => {
  const [open, closed] = [makeTransaction(), makeTransaction({ gpsTransactionId: 'closed', owingAmount: 0 })];
  const app = start({
    answers: {
      [HISTORY]: ({ query: { page, filter } }) => ({
        data: { data: { allTransactions: page === '1' && !filter ? [open] : [closed] } },
      }),
    },
  });
  for (const query of [{ page: 1 }, { page: 2 }, { page: 1, filter: PurchaseFilter.CLOSED }]) {
    await app.carryOut(fetchTransactionHistory.start(query), fetchTransactionHistory);
  }
  expect(app.getState().customer.transactionHistory?.allTransactions).toEqual([closed]);
});

test('a failed look at what may be spent says at which retailer', async () => {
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
  ['in the US', [{ country: { numericCode: 840 } }], ['840']],
  ['in Ireland', [{ country: { numericCode: '372' } }], ['372']],
  ['where the app already is', [{ country: { numericCode: 826 } }], []],
  ['where there is no Varbo', [{ country: { numericCode: 250 } }], []],
  ['nowhere that is known', [], []],
])('a customer who lives %s takes the app there', async (_, address, countries) => {
  const app = start({ answers: { [DETAILS]: { data: { data: { ...makeCustomerDetails(), address } } } } });
  app.dispatch(fetchCustomerDetails.start());
  await app.until(fetchCustomerDetails.success);
  expect(app.actions.filter(setAppCountry.match).map(({ payload }) => payload)).toEqual(countries);
});

test.each([
  ['asked for with a token', true, 1],
  ['only looked at', undefined, 0],
] as const)(
  'a card without a token that was %s leads to %s fetches of the details',
  async (_, needsToken, count) => {
    const app = start({ answers: { [CARD]: { data: { data: { PAN: '1' } } }, [DETAILS]: 'no answer' } });
    app.dispatch(fetchVirtualCard.start(needsToken));
    await app.until(fetchVirtualCard.success);
    expect(app.actions.filter(fetchCustomerDetails.start.match)).toHaveLength(count);
  },
);

describe('what may be snoozed', () => {
  const open = makeTransaction({ gpsTransactionId: 'purchase-7' });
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

  test('is asked for with every look at the purchases, also when they have not changed', async () => {
    const ask = fetchSnoozeAllowedMultipleTransactions.start(['purchase-7']);
    expect(await snoozeActions({}, 2)).toEqual([ask]);
  });

  test('is nothing without open purchases', async () => {
    expect(await snoozeActions({ openTransaction: [] })).toEqual([setSnoozeAllowedTransactions({})]);
  });

  test.each([{ canSnooze: false }, { isShown: false }, { noSnooze: true }])(
    'is left alone with %j',
    async (given) => {
      expect(await snoozeActions(given)).toEqual([]);
    },
  );
});
