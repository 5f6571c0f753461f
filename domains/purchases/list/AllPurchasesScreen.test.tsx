import { act, screen, waitFor } from '@testing-library/react-native';
import { told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Transaction } from '@/shared/domain/customerRecords';
import type { RootState } from '@/state/rootState';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import { postSnoozePayment } from '@/state/spend/snooze/actions';
import type { GivenAnswer, GivenAnswers, SentRequest } from '@/testing/backEndAnswers';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { AllPurchasesScreen } from './AllPurchasesScreen';

const HISTORY = 'GET /customer-api/v2/transactionhistory';
const PER_PAGE = 2;

const makePurchases = (count: number, fields: Partial<Transaction> = {}) =>
  Array.from({ length: count }, (_, index) =>
    makeTransaction({
      gpsTransactionId: `${index}`,
      displayName: `Shop ${index}`,
      transactionDate: `2026-03-0${9 - index}T12:00:00`,
      ...fields,
    }),
  );

const pageOf =
  (purchases: Transaction[]) =>
  ({ query }: Pick<SentRequest, 'query'>): GivenAnswer => {
    const end = Number(query.page) * PER_PAGE;
    const allTransactions = purchases.slice(end - PER_PAGE, end);
    return {
      data: { data: { allTransactions, openTransaction: purchases, hasNext: purchases.length > end } },
    };
  };

afterEach(() => jest.useRealTimers());

async function open(history: GivenAnswers[string], more: GivenAnswers = {}, flags: RootState['flags'] = {}) {
  const app = await render(<AllPurchasesScreen />, {
    state: { flags },
    sagas: [watchCustomerSagas, watchSpendSagas],
    answers: { [HISTORY]: history, 'other calls': { data: [] }, ...more },
  });
  const comeBack = async () => {
    await app.leave();
    app.navigation.isFocused.mockReturnValue(true);
    const listeners = app.navigation.addListener.mock.calls as unknown as [string, () => void][];
    await act(async () => {
      for (const [event, listener] of listeners) if (event === 'focus') listener();
    });
  };
  return { ...app, comeBack };
}

/** The shops in the list. They are sorted here, because the list may draw its rows in any order. */
const shown = () =>
  screen
    .getAllByTestId('retailer-display-name')
    .map(({ props }) => props.children)
    .sort();
const press = async (user: Awaited<ReturnType<typeof open>>['user'], name: string) =>
  user.press(await screen.findByRole('button', { name }));

test('"Try again" fetches the page that failed, so that no purchase is left out', async () => {
  const purchases = makePurchases(5);
  const failing = new Set(['1', '2']);
  const { user } = await open((request) =>
    failing.delete(request.query.page ?? '') ? { status: 500 } : pageOf(purchases)(request),
  );
  await press(user, 'Try again');
  await screen.findByText('Shop 1');
  await press(user, 'Try again');
  await screen.findByText('Shop 4');
  expect(shown()).toEqual(['Shop 0', 'Shop 1', 'Shop 2', 'Shop 3', 'Shop 4']);
});

test('coming back fetches the first page, and the later ones only if something has changed', async () => {
  let purchases = makePurchases(4);
  const { comeBack, requests } = await open((request) => pageOf(purchases)(request));
  await screen.findByText('Shop 3');
  const pages = () => requests.splice(0).flatMap(({ query }) => query.page ?? []);
  expect(pages()).toEqual(['1', '2']);
  await comeBack();
  expect(pages()).toEqual(['1']);

  purchases = [
    makeTransaction({
      gpsTransactionId: 'new',
      displayName: 'New shop',
      transactionDate: '2026-03-10T12:00:00',
    }),
    ...makePurchases(4, { amount: 75 }),
  ];
  await comeBack();
  await waitFor(() => expect(shown()).toEqual(['New shop', 'Shop 0', 'Shop 1', 'Shop 2', 'Shop 3']));
  expect(screen.getAllByText('£75.00')).toHaveLength(4);
});

test('after a snooze on another screen, the list is up to date when it comes to the front again', async () => {
  const { leave, comeBack, dispatch, requests, until } = await open(pageOf(makePurchases(1)));
  await screen.findByText('Shop 0');
  await leave();
  requests.length = 0;
  await act(async () => {
    dispatch(postSnoozePayment.start({ gpsTransactionId: '0', entireLoan: false }));
    await until(postSnoozePayment.success);
  });
  const lists = () => requests.filter(({ path }) => HISTORY.endsWith(path));
  expect(lists()).toHaveLength(1);
  await comeBack();
  expect(lists()).toHaveLength(2);
});

test('purchases without a date do not break the list', async () => {
  const [first, last] = makePurchases(2);
  const allTransactions = [first, { ...last, transactionDate: null }];
  const declined = { transactionId: 'D1', retailerName: 'Tea shop', transactionAmount: 5 };
  await open(
    ({ query }) =>
      query.page === '1' ? { data: { data: { allTransactions, hasNext: true } } } : new Promise(() => {}),
    {
      'GET /customer-api/v1/customers/purchases/declines': {
        data: [
          { ...declined, purchaseDate: '2026-03-10T12:00:00' },
          { ...declined, transactionId: 'D2', purchaseDate: null },
        ],
      },
    },
  );
  expect(await screen.findByText('Tea shop')).toBeVisible();
  expect(shown()).toEqual(['Shop 0', 'Shop 1']);
});

test('the first purchases wait for declined ones, which would push them down, but not for long', async () => {
  jest.useFakeTimers();
  await open(pageOf(makePurchases(1)), {
    'GET /customer-api/v1/customers/purchases/declines': () => new Promise(() => {}),
  });
  await act(() => jest.advanceTimersByTimeAsync(900));
  expect(screen.queryByText('Shop 0')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(screen.getByText('Shop 0')).toBeVisible();
});

test('a new filter starts with an empty list', async () => {
  const all = makePurchases(5);
  let answerClosed = (_: GivenAnswer) => {};
  const { user } = await open((request) =>
    request.query.filter === 'CLOSED'
      ? new Promise((resolve) => {
          answerClosed = resolve;
        })
      : pageOf(all)(request),
  );
  await screen.findByText('Shop 4');
  await press(user, 'Closed');
  expect(screen.queryByTestId('retailer-display-name')).toBeNull();
  expect(screen.getByTestId('loading-indicator')).toBeVisible();
  await act(async () => answerClosed({ data: { data: { allTransactions: [], hasNext: false } } }));
  expect(screen.getByText('You do not have any closed transactions')).toBeVisible();
});

test('a list that stays open past midnight updates its headings and due dates', async () => {
  jest.useFakeTimers({ now: new Date('2026-12-31T23:00:00'), advanceTimers: true });
  const declined = { transactionId: 'D1', purchaseDate: '2026-12-31T09:00:00', retailerName: 'Tea shop' };
  const purchases = makePurchases(1, {
    transactionDate: '2026-12-31T12:00:00',
    paymentSchedule: [makeInstalment({ paymentDate: '2027-01-14' })],
  });
  await open(pageOf(purchases), {
    'GET /customer-api/v1/customers/purchases/declines': { data: [{ ...declined, transactionAmount: 5 }] },
  });
  const headings = () => screen.getAllByRole('heading').map(({ props }) => props.children);
  expect(await screen.findByText('Next payment in 14 days')).toBeVisible();
  expect(headings()).toEqual(['Thursday, 31 Dec']);
  await act(() => jest.advanceTimersByTimeAsync(2 * 3_600_000));
  expect(screen.getByText('Next payment in 13 days')).toBeVisible();
  expect(headings()).toEqual(['Thursday, 31 Dec, 2026']);
});

test('"Snooze me" appears once the back end has said that this customer can snooze', async () => {
  let answerConfig = (_: GivenAnswer) => {};
  await open(
    pageOf(makePurchases(1)),
    {
      'GET /customer-api/v3/loans/prior-snooze-config': () =>
        new Promise((resolve) => {
          answerConfig = resolve;
        }),
      'POST /customer-api/v3/loans/snooze-allowed': {
        data: { purchases: [{ purchaseId: '0', snoozeAllowed: true }] },
      },
    },
    { [BooleanFlag.SNOOZE_ENABLED]: true, [BooleanFlag.PURCHASES_SCREEN_SNOOZE]: true },
  );
  await screen.findByText('Shop 0');
  await act(async () => answerConfig({ data: { snoozeEnabled: true } }));
  expect(await screen.findByRole('button', { name: 'Snooze me' })).toBeVisible();
});

const waiting = { secure3DActionId: 'A1', merchantName: 'Railwren', transactionCurrency: 'GBP' };

test('purchases to approve show before all others, and no filters push them away', async () => {
  let answer = (_: GivenAnswer) => {};
  const history = new Promise<GivenAnswer>((resolve) => {
    answer = resolve;
  });
  await open(() => history, {
    'GET /customer-api/3ds/pending-actions': { data: [{ ...waiting, transactionAmount: '24.00' }] },
  });
  expect(await screen.findByText('£24.00')).toBeVisible();
  await act(async () => answer({ data: { data: { allTransactions: makePurchases(5) } } }));
  expect(await screen.findByText('Shop 4')).toBeVisible();
  expect(screen.queryByRole('button', { name: 'Closed' })).toBeNull();
});

test('purchases to approve are listed even if all others fail to load, and stay at "Try again"', async () => {
  const answers = [{ status: 500 }];
  const { user, navigation } = await open(() => answers.shift() ?? new Promise(() => {}), {
    'GET /customer-api/3ds/pending-actions': { data: [{ ...waiting, transactionAmount: '0.00' }] },
  });
  await press(user, 'Try again');
  await user.press(screen.getByText('£0.00'));
  expect(navigation.navigate).toHaveBeenCalledWith('VarboExpressPurchaseApprovalScreen', {
    ...waiting,
    transactionAmount: 0,
  });
});

test('purchases that wait for approval are asked for and counted only while the list is in front', async () => {
  await initMixpanel(undefined, 'token');
  jest.clearAllMocks();
  const pending = [waiting, { ...waiting, secure3DActionId: 'A2', merchantName: 'Panmate' }];
  const { leave, comeBack, dispatch, requests } = await open(pageOf(makePurchases(1)), {
    'GET /customer-api/3ds/pending-actions': () => ({ data: [...pending] }),
  });
  await screen.findByText('Panmate');
  const counted = () => ({
    asked: requests.filter(({ path }) => path.endsWith('pending-actions')).length,
    told: told('analytics', 'track').filter(([name]) => name === 'purchase_screen_3ds_challenge').length,
  });
  expect(counted()).toEqual({ asked: 1, told: 1 });
  await leave();
  pending.shift();
  await act(async () => {
    dispatch(acknowledge3DSPurchaseConfirmation.success({ secure3DActionId: 'A1', approved: true }));
  });
  expect(counted()).toEqual({ asked: 1, told: 1 });
  await comeBack();
  expect(counted()).toEqual({ asked: 2, told: 2 });
});
