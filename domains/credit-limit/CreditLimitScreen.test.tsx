import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import type { CustomerSpend, LimitBuilder, LimitBuilderTask } from '@/shared/domain/customerRecords';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { CreditLimitScreen } from './CreditLimitScreen';

const LIMIT = 'GET /customer-api/limit-builder';

const task = (code: string, completed = false): LimitBuilderTask => ({
  code,
  title: code,
  description: `How to ${code}`,
  path: `${code}_page`,
  completed,
});

const builder = (current: number, tasks: LimitBuilderTask[] = [], onTime = 0.875) => ({
  limits: { min: 50, max: 2000.5, current },
  summary: { paymentStreak: 4, onTime },
  tasks,
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function open(held: LimitBuilder | undefined, answer: GivenAnswer) {
  const view = await render(<CreditLimitScreen />, {
    sagas: [watchCustomerSagas],
    state: { customer: { limitBuilder: held, customerSpend: { currency: 'GBP' } as CustomerSpend } },
    answers: { [LIMIT]: answer },
  });
  await act(async () => jest.advanceTimersByTime(1000));
  return view;
}

test.each([
  [1250, 1500.75, 'Increased by £250'],
  [1250, 1200, 'Decreased by £50'],
  [1250, 1250, undefined],
])('the limit is shown with its change from %d to %d', async (before, now, change) => {
  await open(builder(before), { data: builder(now) });
  expect(screen.getByTestId('current-limit')).toHaveTextContent(`£${now}`);
  expect(screen.getByText('of £2,000 maximum limit')).toBeVisible();
  expect(screen.queryByTestId('limit-change')?.props['aria-label']).toBe(change);
});

test.each([
  ['is drawn', { paymentStreak: 0, onTime: 0 }, 1],
  ['is left out without a streak, whatever was known before', { onTime: 0.875 }, 0],
  ['is left out without a share of payments on time', { paymentStreak: 4 }, 0],
])('the payment history %s', async (_, summary, count) => {
  await open(builder(500), { data: { ...builder(500), summary } });
  expect(screen.queryAllByText('Your payment history')).toHaveLength(count);
});

test('if the first fetch of the limit fails, it can be tried again', async () => {
  const { user, requests } = await open(undefined, { status: 500 });
  expect(screen.getByText('Oops, something went wrong')).toBeVisible();
  expect(screen.queryByText('Current limit')).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Try again' }));
  expect(requests).toHaveLength(2);
});

test('if a later fetch fails, the known limit stays on the screen', async () => {
  await open(builder(2000.5), { status: 500 });
  expect(screen.getByText('Max limit reached')).toBeVisible();
  expect(screen.getByText('Oops, something went wrong')).toBeOnTheScreen();
});

test('an open task leads to where it can be done, a finished one nowhere', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  const tasks = [task('link-card'), task('connect-bank', true)];
  const { user } = await open(undefined, { data: builder(500, tasks) });
  await user.press(screen.getByRole('button', { name: /link-card/ }));
  expect(openURL).toHaveBeenCalledWith(expect.stringMatching(/:\/\/link-card_page$/));
  expect(screen.queryByRole('button', { name: /connect-bank/, hidden: true })).toBeNull();
});

test('each question leads to its article', async () => {
  const { user } = await open(undefined, { data: builder(500) });
  for (const question of screen.getAllByTestId(/^faq-item/)) await user.press(question);
  expect(told('liveChat', 'presentArticle').flat()).toEqual(['75032', '75035', '75037', '75036']);
});
