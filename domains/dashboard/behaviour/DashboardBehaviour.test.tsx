import { act, screen } from '@testing-library/react-native';
import { BiometricType } from '@/platform/biometricTypes';
import { keyValueStore } from '@/platform/keyValueStore';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import { fetchCustomerPlan, fetchUnmatchedRefunds } from '@/state/customer/actions';
import type { UnmatchedRefund } from '@/state/customer/types';
import { render } from '@/testing/render';
import { DashboardBehaviour } from './DashboardBehaviour';

const purchase = { retailer: 'Fellside Kit', amount: 52, currency: 'GBP', date: '2026-03-02T12:00:00Z' };
const refund = (number: number, ...matches: string[]): UnmatchedRefund => ({
  ...purchase,
  transactionId: `R${number}`,
  amount: number,
  matches: matches.map((transactionId) => ({ ...purchase, transactionId })),
});
const plan = [fetchCustomerPlan.start(), fetchCustomerPlan.success({})];
const question = /Where would you like it to go/;

const biometrics = { isResolved: true, isAvailable: true, type: BiometricType.FACIAL_RECOGNITION };

async function open(state: object = {}) {
  const app = await render(<DashboardBehaviour />, { state });
  const tell = (...news: Parameters<typeof app.dispatch>[0][]) =>
    act(async () => {
      for (const action of news) app.dispatch(action);
    });
  return { ...app, tell };
}

const aMoment = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(() => {
  jest.useFakeTimers();
  return keyValueStore.removeItem('BIOMETRICS_SUGGESTED');
});
afterEach(() => jest.useRealTimers());

test('the dashboard suggests biometrics, then asks for a new debit card, and then about refunds', async () => {
  const customerSpend = { isCardDelinkedDueToStolenOrBlacklisted: true } as CustomerSpend;
  const state = {
    settings: { biometrics },
    customer: { customerSpend, unmatchedRefunds: [refund(1, 'P1')] },
    request: { [fetchCustomerPlan.loadingKey]: { status: 'SUCCESS' } },
  };
  const { user, unmount } = await open(state);
  const sheet = 'Please link a new debit card';
  await aMoment();
  expect(screen.getByText('Enable Face ID?')).toBeOnTheScreen();
  expect(screen.queryByText(sheet)).toBeNull();
  await user.press(screen.getByText('Not right now'));
  expect(await screen.findByText(sheet)).toBeOnTheScreen();
  await user.press(screen.getByText('Remind me later'));
  expect(await screen.findByText(question)).toBeOnTheScreen();
  await unmount();

  await open(state);
  await aMoment();
  expect(screen.queryByText('Enable Face ID?')).toBeNull();
  expect(screen.getByText(sheet)).toBeOnTheScreen();
});

test('customers are asked about refunds once the plan is known, if a refund fits a purchase', async () => {
  const { tell, actions } = await open();
  expect(actions).toContainEqual(fetchUnmatchedRefunds.start());
  await tell(fetchUnmatchedRefunds.success([refund(1), refund(2, 'P1')]));
  await aMoment();
  expect(screen.queryByText(question)).toBeNull();
  await tell(...plan);
  expect(screen.getByText(question)).toBeOnTheScreen();
});

test.each([
  ['SUCCESS', true],
  // On Android the store can survive a restart of the app, and with it the plan from before the restart.
  ['REQUEST', false],
  ['ERROR', false],
])(
  'if the request for the plan is at %s when the dashboard opens, it asks about refunds: %s',
  async (status, isAsked) => {
    await open({
      request: { [fetchCustomerPlan.loadingKey]: { status } },
      customer: { customerPlan: { idvRequired: false }, unmatchedRefunds: [refund(1, 'P1')] },
    });
    await aMoment();
    expect(screen.queryByText(question) !== null).toBe(isAsked);
  },
);

test('customers are asked nothing just after a return to the dashboard, as another screen may open', async () => {
  const { leave, comeBack, tell } = await open({ customer: { unmatchedRefunds: [refund(1, 'P1')] } });
  await tell(...plan);
  expect(screen.queryByText(question)).toBeNull();
  // The screens that may open: the choice of a passcode, and then the target of a link.
  for (let screens = 0; screens < 2; screens += 1) {
    await leave();
    await aMoment();
    await comeBack();
    await tell(...plan);
    expect(screen.queryByText(question)).toBeNull();
  }
  await aMoment();
  await tell(...plan);
  expect(screen.getByText(question)).toBeOnTheScreen();
});

test.each([
  ['none fits a purchase', false, [refund(1), refund(2)]],
  ['the identity has to be proved first', true, [refund(1, 'P1')]],
])('nobody is asked about refunds while %s', async (_, idvRequired, unmatchedRefunds) => {
  const { tell } = await open({ customer: { unmatchedRefunds } });
  await tell(fetchCustomerPlan.start(), fetchCustomerPlan.success({ idvRequired }));
  await aMoment();
  expect(screen.queryByRole('dialog')).toBeNull();
});
