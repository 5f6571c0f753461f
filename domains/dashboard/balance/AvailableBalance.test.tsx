import { act, fireEvent, screen } from '@testing-library/react-native';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { liveChat } from '@/platform/liveChat';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { clearAppStorage } from '@/state/app/actions';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { setViewed } from '@/state/viewed/actions';
import { render } from '@/testing/render';
import { Beneath } from '@/ui/overlays/Beneath';
import { AvailableBalance } from './AvailableBalance';

// Silences a warning: tests lay nothing out, so that the hint's target can't be measured.
configureReanimatedLogger({ level: ReanimatedLogLevel.error });

const { GB, IE, US } = CountryCode;
const presentArticle = jest.spyOn(liveChat, 'presentArticle').mockResolvedValue();
beforeEach(() => {
  jest.useFakeTimers();
  presentArticle.mockClear();
});
afterEach(() => jest.useRealTimers());

interface Given {
  spend?: Partial<CustomerSpend>;
  /** Null: the plan isn't there yet. */
  rewards?: number | null;
  shownRewardsAmount?: number;
  flags?: object;
  country?: CountryCode;
}

async function open({ spend, rewards = 0, shownRewardsAmount, flags, country = GB }: Given = {}) {
  const customerSpend: CustomerSpend = {
    currency: 'GBP',
    availableToSpend: 600,
    showAvailableToSpendOnStorefront: true,
    varboNowAvailable: true,
    ...spend,
  };
  const customerPlan: CustomerPlan | undefined =
    rewards === null ? undefined : { rewards: { totalConverted: rewards } };
  const customer = { customerSpend, customerPlan, transactionDetail: {} };
  const state = { app: { country }, customer, flags, spendPersist: { shownRewardsAmount } };
  const app = await render(<AvailableBalance />, { state });
  expect(screen.getByTestId('loading-placeholder-available-balance')).toBeOnTheScreen();
  for (const digit of screen.getAllByTestId(/^hidden-component/, { includeHiddenElements: true })) {
    await fireEvent(digit, 'layout', { nativeEvent: { layout: { height: 41 } } });
  }
  return app;
}

test.each([
  ['what is left to spend', 600, 15, true, ['£600.00', '£15.00']],
  ['zero for a negative balance', -12.5, 0, true, ['£0.00', '£0.00']],
  ['no rewards if there are none and none can be earned', 600, 0, false, ['£600.00']],
  ['earned rewards even if no more can be earned', 600, 15, false, ['£600.00', '£15.00']],
])('the card shows %s', async (_, availableToSpend, rewards, varboNowAvailable, amounts) => {
  await open({ spend: { availableToSpend, varboNowAvailable }, rewards });
  expect(screen.getAllByText(/^£/).map(({ props }) => props.children)).toEqual(amounts);
});

test('until the plan is fetched, the card goes on showing the rewards that it showed last', async () => {
  const { getState, dispatch } = await open({ rewards: null, shownRewardsAmount: 15 });
  await act(async () => jest.advanceTimersByTime(3000));
  expect(screen.getByText('£15.00')).toBeOnTheScreen();
  expect(getState().spendPersist.shownRewardsAmount).toBe(15);
  await act(async () => dispatch(fetchCustomerPlan.success({ rewards: { totalConverted: 12 } })));
  await act(async () => jest.advanceTimersByTime(1500));
  expect(screen.getByText('£12.00')).toBeOnTheScreen();
  expect(getState().spendPersist.shownRewardsAmount).toBe(12);
});

test('on a new phone the rewards are left out until the plan is fetched', async () => {
  const { dispatch } = await open({ rewards: null });
  expect(screen.getByText('£600.00')).toBeOnTheScreen();
  expect(screen.queryByText(/Rewards/)).toBeNull();
  await act(async () => dispatch(fetchCustomerPlan.success({ rewards: { totalConverted: 12 } })));
  expect(screen.getByText('£12.00')).toBeOnTheScreen();
});

test('the card is empty for customers who are not to see their balance', async () => {
  await open({ spend: { showAvailableToSpendOnStorefront: false } });
  expect(screen.getByTestId('available-balance-container')).toBeEmptyElement();
});

test('new rewards count as shown once their animation has ended, but not after a sign-out', async () => {
  const { getState, dispatch } = await open({ rewards: 12.5, shownRewardsAmount: 5 });
  const shown = () => getState().spendPersist.shownRewardsAmount;
  await act(async () => jest.advanceTimersByTime(1499));
  expect(shown()).toBe(5);
  await act(async () => jest.advanceTimersByTime(1));
  expect(shown()).toBe(12.5);

  await open({ rewards: 20 });
  await act(async () => dispatch(clearAppStorage()));
  await act(async () => jest.advanceTimersByTime(2000));
  expect(shown()).toBeUndefined();
});

test.each([
  [GB, 2],
  [US, 0],
  [IE, 0],
])('in country %s the amounts lead to %d articles', async (country, articles) => {
  const { user, navigation } = await open({ country });
  await user.press(screen.getByTestId('credit-limit-section'));
  await user.press(screen.getByTestId('rewards-section'));
  expect(presentArticle).toHaveBeenCalledTimes(articles);
  expect(screen.queryAllByRole('button', { name: /Rewards balance/ })).toHaveLength(country === IE ? 0 : 1);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('with the limit builder on, the limit opens it, and is marked as new until the first visit', async () => {
  const { user, navigation, dispatch } = await open({ flags: { [BooleanFlag.LIMIT_BUILDER]: true } });
  expect(await screen.findByText(/how you could increase/)).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: /Available credit limit.*£600.00/ }));
  expect(screen.queryByText(/how you could increase/)).toBeNull();
  expect(navigation.navigate).toHaveBeenCalledWith('CreditLimit');
  expect(screen.getByTestId('limit-builder-new')).toBeOnTheScreen();
  await act(async () => dispatch(setViewed('CREDIT_LIMIT_SCREEN')));
  expect(screen.queryByTestId('limit-builder-new')).toBeNull();
});

test('a limit that could not be fetched is fetched again at growing pauses, unless a shop’s drawer is open', async () => {
  const auth = { token: { accessToken: 'access-1', expiresAt: '2031-01-01T00:00:00Z' } };
  const beneath = (covered: boolean) => (
    <Beneath covered={covered}>
      <AvailableBalance />
    </Beneath>
  );
  const { actions, dispatch, rerender } = await render(beneath(true), { state: { auth } });
  const triesAfter = async (seconds: number) => {
    actions.length = 0;
    await act(async () => dispatch(fetchCustomerSpend.error({ message: '' })));
    await act(async () => jest.advanceTimersByTime(1000 * seconds));
    return actions.filter(fetchCustomerSpend.start.match).length;
  };
  expect(await triesAfter(600)).toBe(0);
  await rerender(beneath(false));
  for (const pause of [4, 12, 36]) {
    expect(await triesAfter(pause - 1)).toBe(0);
    expect(await triesAfter(pause)).toBe(1);
  }
  expect(await triesAfter(600)).toBe(0);
});
