import { act, screen } from '@testing-library/react-native';
import { AppState, Text } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerSpend, DebitCard } from '@/shared/domain/customerRecords';
import { PurchaseType, TransactionStatus } from '@/shared/domain/purchase';
import { fetchPromoInfo } from '@/state/app/actions';
import { fetchDebitCardDetails, fetchTransactionDetail } from '@/state/customer/actions';
import type { RootState } from '@/state/rootState';
import { makeCustomerDetails, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { useBanners } from './useBanners';

function Banners({ hideOutstandingTasks }: { hideOutstandingTasks?: boolean }) {
  const banner = useBanners(hideOutstandingTasks);
  return banner?.Component() ?? <Text>nothing</Text>;
}

const today = new Date(2025, 4, 20);
const cardUntil = (cardExpDate: string) => ({ debitCard: { cardExpDate } as DebitCard });

/** A customer to whom every banner applies. */
const all = {
  app: { promoInfo: { referrerValue: 10 } },
  customer: {
    customerPlan: { idvRequired: true },
    customerSpend: { hasActivePaymentCard: true, currency: 'GBP' } as CustomerSpend,
    customerDetails: makeCustomerDetails({ openBankingAllowed: true }),
    transactionDetail: { totalOverdueAmount: 40, currency: 'GBP' } as const,
    transactionHistory: { allTransactions: [makeTransaction({ status: TransactionStatus.COMPLETE })] },
    ...cardUntil('0425'),
  },
  auth: { customer: { customerId: 1, emailId: 'sam@example.com', dra: true } },
  settings: { cardPushStatus: { canPushCard: true } as RootState['settings']['cardPushStatus'] },
  viewed: {},
  flags: {
    [BooleanFlag.ACQUIRER_AND_CARD_EXPIRE_BANNERS]: true,
    [BooleanFlag.ADD_TO_WALLET_BANNER]: true,
    [BooleanFlag.OPEN_BANKING_V2]: true,
    [BooleanFlag.SHOW_REFERRAL]: true,
  },
};
type Given = typeof all;
type Step = [told: string, settle: (given: Given) => object];

const steps: Step[] = [
  ['Almost there', ({ customer }) => ({ customer: { ...customer, customerPlan: {} } })],
  ['Payment card expired', ({ customer }) => ({ customer: { ...customer, ...cardUntil('05/25') } })],
  ['Account on hold', () => ({ auth: {} })],
  ['Overdue payments', ({ customer }) => ({ customer: { ...customer, transactionDetail: {} } })],
  [
    'Your payment card expires soon',
    ({ customer }) => ({ customer: { ...customer, ...cardUntil('06/25') } }),
  ],
  ['Your payment card expires soon', () => ({ viewed: { DEBIT_CARD_SOON_WILL_EXPIRE_BANNER: true } })],
  ['Want to use Varbo in-store?', () => ({ settings: {} })],
  ['Want a higher credit limit?', ({ viewed }) => ({ viewed: { ...viewed, OPEN_BANKING_BANNER: true } })],
  ['Refer a friend to Varbo', ({ viewed }) => ({ viewed: { ...viewed, REFER_A_FRIEND_BANNER: true } })],
];

async function openWith(state: object, hideOutstandingTasks?: boolean) {
  jest.useFakeTimers({ now: today });
  const app = await render(<Banners hideOutstandingTasks={hideOutstandingTasks} />, { state });
  expect(screen.getByText('nothing')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  return app;
}
afterEach(() => jest.useRealTimers());

test('banners about what has to be done come first, and each one that is settled gives way to the next', async () => {
  let given = all;
  for (const [told, settle] of steps) {
    const { unmount } = await openWith(given);
    expect(screen.getByText(told)).toBeOnTheScreen();
    await unmount();
    given = { ...given, ...settle(given) };
  }
  await openWith(given);
  expect(screen.getByText('nothing')).toBeOnTheScreen();
});

test('the banner for inviting friends waits until the reward is known', async () => {
  const { customerSpend, transactionHistory } = all.customer;
  const customer = { customerSpend, transactionHistory, customerPlan: {}, ...cardUntil('0630') };
  const { actions, dispatch } = await openWith({ flags: all.flags, customer });
  expect(screen.getByText('nothing')).toBeOnTheScreen();
  expect(actions.some(fetchPromoInfo.start.match)).toBe(true);
  await act(async () => dispatch(fetchPromoInfo.success({ referrerValue: 10 })));
  expect(screen.getByText('Earn £10 in Varbo Rewards.')).toBeOnTheScreen();
});

test('an offer waits until it is known that nothing has to be done', async () => {
  const { customerSpend } = all.customer;
  const customer = { customerSpend, customerPlan: {}, ...cardUntil('0630') };
  const offers = { settings: all.settings, flags: all.flags, customer };
  const { unmount } = await openWith(offers);
  expect(screen.getByText('Want to use Varbo in-store?')).toBeOnTheScreen();
  await unmount();
  for (const unknown of [
    { loading: { [fetchTransactionDetail.loadingKey]: true } },
    { customer: { ...customer, customerSpend: undefined } },
    { customer: { ...customer, customerPlan: undefined } },
  ]) {
    const app = await openWith({ ...offers, ...unknown });
    expect(screen.getByText('nothing')).toBeOnTheScreen();
    await app.unmount();
  }
});

test('customers who have just been through their tasks see the next banner instead', async () => {
  await openWith(all, true);
  expect(screen.getByText('Payment card expired')).toBeOnTheScreen();
});

test('a card that has run out is fetched anew at each return, and its banner stays until another card comes', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const { leave, comeBack, actions, dispatch } = await openWith(all, true);
  const isAsked = () => actions.splice(0).some(fetchDebitCardDetails.start.match);
  const comeBackToApp = () =>
    act(async () => {
      for (const state of ['background', 'active'] as const)
        for (const [event, listener] of listen.mock.calls) if (event === 'change') listener(state);
    });
  await comeBackToApp();
  expect(isAsked()).toBe(true);
  // The form for a new card lies above this screen, and waits for the bank's answer.
  await leave();
  await comeBackToApp();
  expect(isAsked()).toBe(false);
  await comeBack();
  expect(isAsked()).toBe(true);
  expect(screen.getByText('Payment card expired')).toBeOnTheScreen();
  await act(async () => dispatch(fetchDebitCardDetails.success(cardUntil('0630').debitCard)));
  expect(screen.queryByText('Payment card expired')).toBeNull();
});

test.each([
  [[{ type: PurchaseType.PAY_IN_1 }], /^You can still use Varbo to Pay now .* balance of £40.00/],
  [[], 'You have overdue payments of £40.00. Pay off your balance to continue spending.'],
  [undefined, 'nothing'],
])('when a payment is late and %j is allowed, the customer is told: %s', async (allowed, text) => {
  const { transactionDetail, customerSpend } = all.customer;
  const spend = allowed && { ...customerSpend, purchaseTypes: { allowed } };
  await openWith({ customer: { transactionDetail, customerSpend: spend } });
  expect(screen.getByText(text)).toBeOnTheScreen();
});
