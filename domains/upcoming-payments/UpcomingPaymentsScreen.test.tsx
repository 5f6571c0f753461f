import type { UnknownAction } from '@reduxjs/toolkit';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { Currency } from '@/shared/domain/country';
import type { Instalment, Transaction } from '@/shared/domain/customerRecords';
import { PaymentOptionsMultiple, PaymentStatusID } from '@/shared/domain/payment';
import * as navigation from '@/shared/navigation/navigation';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { payEarly, setPayNowModalOpened, setPayNowOptionSelected } from '@/state/spend/payNow/actions';
import { SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { makeInstalment, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { UpcomingPaymentsScreen } from './UpcomingPaymentsScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.7' }));
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-10T12:00:00'), advanceTimers: true });
  navigate.mockClear();
});
afterEach(() => jest.useRealTimers());

const PAY_FLAGS = [BooleanFlag.UPCOMING_SCREEN_PAY_NOW, BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE];
const NEWER = [...PAY_FLAGS, BooleanFlag.UPCOMING_SCREEN_PAY_NOW_V2];

const purchase = (
  name: string,
  schedule: [paymentDate: string, amount: number, more?: Partial<Instalment>][],
) =>
  makeTransaction({
    gpsTransactionId: name,
    displayName: name,
    customerLedgerId: name,
    createdDate: '2026-02-20T12:00:00',
    paymentSchedule: schedule.map(([paymentDate, scheduleAmount, more], index) =>
      makeInstalment({
        paymentDate,
        scheduleAmount,
        scheduleNumber: index + 1,
        customerLedgerId: name,
        ...more,
      }),
    ),
  });
const DAY = 24 * 60 * 60 * 1000;
const MISSED = { missedPayment: true };
const ENROLLED = { data: { enrolled: true } };
const PAID = { paymentStatusId: PaymentStatusID.PAID };
const NOT_YET = new Promise<GivenAnswer>(() => {});

const boots = purchase('Boots & Co', [
  ['2026-02-20', 10, PAID],
  ['2026-03-06', 10.01, MISSED],
  ['2026-03-20', 10.02],
  ['2026-04-03', 10.03],
]);
const lamps = purchase('Lamplight', [['2026-03-12', 20.2]]);

interface Given {
  currency?: Currency;
  /** Answers whether the card has to be linked again. */
  cardCheck?: () => GivenAnswer | Promise<GivenAnswer>;
}

async function open(
  flags: string[],
  history: () => GivenAnswer | Transaction[] | Promise<GivenAnswer>,
  { currency = Currency.GBP, cardCheck = () => ENROLLED }: Given = {},
) {
  const app = await render(<UpcomingPaymentsScreen />, {
    sagas: [watchCustomerSagas],
    state: {
      flags: Object.fromEntries(flags.map((flag) => [flag, true])),
      customer: { customerSpend: { currency } },
    },
    answers: {
      'GET /customer-api/v2/transactionhistory': () => {
        const answer = history();
        return Array.isArray(answer) ? { data: { data: { openTransaction: answer } } } : answer;
      },
      'GET /customer-api/cards/3ds/enrolled': cardCheck,
      'other calls': { data: {} },
    },
  });
  const refresh = () =>
    act(async () => {
      await app.carryOut(fetchTransactionHistory.start({ page: 1 }), fetchTransactionHistory);
    });
  const press = async (role: 'button' | 'checkbox', name: string | RegExp) =>
    app.user.press(await screen.findByRole(role, { name }));
  /** Presses "Confirm" as soon as the payment has all that it needs. */
  const confirm = async () => {
    const browser = screen.getByLabelText('Browser information', { includeHiddenElements: true });
    const data = JSON.stringify({ process: 'browserInfo', browserInfo: {} });
    await fireEvent(browser, 'message', { nativeEvent: { data } });
    await waitFor(() => expect(screen.getByRole('button', { name: 'Confirm' })).toBeEnabled());
    await press('button', 'Confirm');
  };
  return { ...app, refresh, press, confirm };
}

/** Tells the list that there is room, so that it draws more than its first rows. */
async function layOut() {
  const list = await screen.findByTestId('upcoming-sectionlist');
  const layout = { x: 0, y: 0, width: 390, height: 5000 };
  await act(async () => {
    await fireEvent(list, 'layout', { nativeEvent: { layout } });
    await fireEvent(list, 'contentSizeChange', 390, 1000);
    await jest.advanceTimersByTimeAsync(500);
  });
}

const listed = () =>
  screen.getAllByRole('heading').flatMap(({ props }) => (props['aria-level'] === 2 ? props.children : []));
/** Does what a tap on the dashboard's banner about overdue payments does. */
const payOverdue = (dispatch: (action: UnknownAction) => void) =>
  act(async () => {
    dispatch(setPayNowModalOpened(SEVERAL_PURCHASES));
    dispatch(setPayNowOptionSelected(PaymentOptionsMultiple.PayOverdue));
  });
/** The ticked payments, even if a sheet covers them. */
const ticked = () =>
  screen
    .getAllByRole('checkbox', { checked: true, includeHiddenElements: true })
    .map(({ props }) => props.accessibilityLabel);
const payButton = () =>
  screen.getByTestId('make-a-multiple-payment', { includeHiddenElements: true }).props.accessibilityLabel;

describe.each([
  ['first', PAY_FLAGS],
  ['newer', NEWER],
])('the %s list', (_, flags) => {
  test('says that nothing is due only when an answer says so, and goes on saying it at the next fetch', async () => {
    const answers: (GivenAnswer | Transaction[])[] = [{ status: 500 }, []];
    const { press, dispatch } = await open(flags, () => answers.shift() ?? NOT_YET);
    await press('button', 'Try again');
    expect(await screen.findByTestId('no-upcoming-copy')).toBeTruthy();
    expect(screen.queryByTestId('make-a-multiple-payment')).toBeNull();
    const otherList = { message: '', additionalData: { list: 'purchasesList' } };
    await act(async () => dispatch(fetchTransactionHistory.error(otherList)));
    expect(screen.getByTestId('no-upcoming-copy')).toBeTruthy();
    await act(async () => dispatch(fetchTransactionHistory.start({ page: 1 })));
    expect(screen.getByTestId('no-upcoming-copy')).toBeTruthy();
  });

  test('lets the customer go on to pay while it is fetched anew and the card is checked', async () => {
    const answers = [[lamps]];
    const { dispatch } = await open(flags, () => answers.shift() ?? NOT_YET, { cardCheck: () => NOT_YET });
    await screen.findByTestId('make-a-multiple-payment');
    await act(async () => dispatch(fetchTransactionHistory.start({ page: 1 })));
    expect(screen.getByTestId('make-a-multiple-payment')).toBeEnabled();
  });
});

test('the calendar of the first list begins at the next payment, even after days have passed', async () => {
  let purchases = [boots, lamps];
  await open(PAY_FLAGS, () => purchases);
  await layOut();
  expect(screen.getByTestId('calendar-header-copy')).toHaveTextContent('12th Mar - 3rd Apr');
  expect(screen.getByTestId('total-due-amount')).toHaveTextContent('£50.26');
  expect(listed()).toEqual(['Friday, 6 Mar', 'Thursday, 12 Mar', 'Friday, 20 Mar', 'Friday, 3 Apr']);

  purchases = [boots];
  for (let night = 0; night < 3; night += 1) await act(() => jest.advanceTimersByTimeAsync(DAY));
  expect(screen.getByTestId('calendar-header-copy')).toHaveTextContent('20th Mar - 3rd Apr');
  expect(screen.getByTestId('total-due-amount')).toHaveTextContent('£30.06');
});

describe('the newer list', () => {
  test('lists overdue payments first, and pays the earliest instalments of a purchase first', async () => {
    const { press } = await open(NEWER, () => [lamps, boots]);
    await layOut();
    expect(listed()).toEqual(['Friday, 6 Mar', 'Thursday, 12 Mar', 'Friday, 20 Mar', 'Friday, 3 Apr']);
    expect(payButton()).toBe('Make a payment of £50.26');
    // "Boots & Co" has three unpaid instalments. Each of their rows shows one tick, for the instalment that is paid.
    expect(screen.getAllByTestId('icon-checkcircle')).toHaveLength(3);
    // None of these sums contains the overdue payment.
    for (const filter of ['£40.25 Next 30 days', '£30.22 Next 14 days', '£20.20 Next 7 days']) {
      expect(screen.getByRole('button', { name: filter })).toBeTruthy();
    }

    await press('checkbox', /Boots & Co, 3rd/);
    expect(payButton()).toBe('Make a payment of £30.21');
    await press('button', /Next 30 days/);
    expect(payButton()).toBe('Make a payment of £50.26');
    await press('checkbox', /Boots & Co, 2nd/);
    expect(payButton()).toBe('Make a payment of £20.20');
    await press('checkbox', /Boots & Co, 4th/);
    expect(payButton()).toBe('Make a payment of £50.26');

    await press('button', 'Show calendar');
    await press('button', /3 April/);
    await press('button', /3 April/);
    expect(listed()).toEqual(['Friday, 6 Mar', 'Friday, 3 Apr']);
    expect(screen.getByText('3 Apr 2026')).toBeTruthy();
    expect(payButton()).toBe('Make a payment of £20.03');

    await press('button', /Next 30 days/);
    expect(payButton()).toBe('Make a payment of £50.26');
    await press('button', /Next 7 days/);
    expect(listed()).toEqual(['Friday, 6 Mar', 'Thursday, 12 Mar']);
    expect(screen.getByText('10 Mar - 17 Mar 2026')).toBeTruthy();
  });

  test('leaves the ticks as they are when a new list comes while the customer pays', async () => {
    let purchases = [boots, lamps];
    const { press, refresh } = await open(NEWER, () => purchases);
    await layOut();
    await press('checkbox', /Boots & Co, 3rd/);
    await press('button', 'Make a payment of £30.21');

    purchases = [boots, purchase('Late Arrival', [['2026-03-11', 5]])];
    await refresh();
    expect(ticked()).toEqual(['Boots & Co, 2nd instalment, £10.01']);
    await press('button', 'Cancel');
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(payButton()).toBe('Make a payment of £35.06');
  });

  test('offers only the overdue payments after a tap on their banner, even if they are fetched later', async () => {
    let purchases: Transaction[] = [lamps];
    const { dispatch, refresh, press } = await open(NEWER, () => purchases);
    await layOut();
    await payOverdue(dispatch);
    purchases = [lamps, boots];
    await refresh();
    expect(await screen.findByRole('heading', { name: 'Make a payment of £10.01' })).toBeTruthy();
    await press('button', 'Cancel');
    await act(() => jest.advanceTimersByTimeAsync(2000));
    expect(ticked()).toEqual(['Boots & Co, 2nd instalment, £10.01']);
  });

  type App = Awaited<ReturnType<typeof open>>;
  test.each<[string, (app: App) => Promise<void>, sum: string]>([
    [
      'ticked instalments',
      async ({ press }) => {
        await press('checkbox', /Boots & Co, 3rd/);
        await press('button', 'Make a payment of £30.21');
      },
      '£30.21',
    ],
    ['come from the dashboard', ({ dispatch }) => payOverdue(dispatch), '£10.01'],
  ])('keeps the sum while the card is linked, if the customer has %s', async (_, begin, sum) => {
    let isDown = false;
    const cardCheck = () => (isDown ? { status: 500 } : ENROLLED);
    const app = await open(NEWER, () => [boots, lamps], { cardCheck });
    await layOut();
    isDown = true;
    await begin(app);
    navigate.mockImplementationOnce(() => app.navigation.isFocused.mockReturnValue(false));
    await app.confirm();
    await app.leave();
    expect(screen.queryByRole('heading', { name: /Make a payment/ })).toBeNull();
    await app.comeBack();
    expect(await screen.findByRole('heading', { name: `Make a payment of ${sum}` })).toBeTruthy();
  });

  test('also checks the card again on "Try again", so that nobody has to link it for no reason', async () => {
    let isDown = true;
    const answer = <Answer,>(given: Answer) => (isDown ? { status: 500 } : given);
    const { press, confirm, actions } = await open(NEWER, () => answer([lamps]), {
      currency: Currency.EUR,
      cardCheck: () => answer(ENROLLED),
    });
    const tryAgain = async () => {
      await screen.findByRole('button', { name: 'Try again' });
      isDown = false;
      await press('button', 'Try again');
    };
    await tryAgain();
    await layOut();
    isDown = true;
    await press('button', 'Make a payment of €20.20');
    await tryAgain();
    await confirm();
    expect(navigate).not.toHaveBeenCalled();
    expect(actions.find(payEarly.match)?.payload).toMatchObject({ amount: 20.2, currency: 'EUR' });
  });
});
