import { act, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { Platform } from 'react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { toast } from '@/shared/device/toast';
import { COUNTRY_NUMERIC_TO_DEFAULT_LOCALE, CountryCode } from '@/shared/domain/country';
import { fetchPromoInfo } from '@/state/app/actions';
import { FriendStatus } from '@/state/customer/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { ReferAFriendScreen } from './ReferAFriendScreen';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));

const FRIENDS = 'GET /customer-api/referrals/referees';
const NOBODY = { data: { data: [], pageInfo: { hasMore: false, currentPage: 0 } } };

interface Given {
  country?: CountryCode;
  refereeValue?: number;
  friends?: GivenAnswers[string];
}

const open = ({ country = CountryCode.GB, refereeValue = 10, friends = NOBODY }: Given = {}) =>
  render(<ReferAFriendScreen />, {
    sagas: [watchCustomerSagas],
    state: {
      app: {
        country,
        locale: COUNTRY_NUMERIC_TO_DEFAULT_LOCALE[country],
        promoInfo: { referrerValue: 10, refereeValue },
      },
      customer: { customerDetails: makeCustomerDetails({ inviteCode: 'SAM12' }) },
      flags: { 'show-referral-friends': true },
    },
    answers: { [FRIENDS]: friends },
  });

const showError = jest.spyOn(toast, 'error').mockImplementation();

beforeEach(() => {
  clearJournal();
  showError.mockClear();
});

test.each([
  [CountryCode.GB, 10, 'Refer a friend. Earn £10 each.', /both get £10 in Rewards/],
  [CountryCode.IE, 7.5, '€10 for you. €7.50 for them.', /you’ll get €7.50 when/],
  [CountryCode.US, 20, "Refer a friend. Earn $10 and they'll earn $20.", /you’ll get \$20 when/],
])(
  'in country %s the screen and the invitation say that a friend gets %d',
  async (country, refereeValue, heading, message) => {
    const { user } = await open({ country, refereeValue });
    expect(screen.getByText(heading)).toBeOnTheScreen();
    // Only the United Kingdom has terms to read.
    expect(screen.queryAllByText('Terms and conditions')).toHaveLength(country === CountryCode.GB ? 1 : 0);
    await user.press(screen.getByTestId('share-invite-link'));
    const url = expect.stringContaining('deep_link_value=registration&deep_link_sub1=SAM12');
    const subject = expect.stringMatching(/^Earn .[\d.]+ when you sign up to Varbo$/);
    expect(told('shareSheet', 'open')).toEqual([
      [{ message: expect.stringMatching(message), url }, { subject }],
    ]);
  },
);

test('on Android the link stands below the message', async () => {
  const { user } = await open();
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  await user.press(screen.getByTestId('share-invite-link'));
  const [[content]] = told('shareSheet', 'open') as [[{ message: string }]];
  expect(content.message).toMatch(/purchase\.\nhttp.*SAM12$/);
  platform.restore();
});

test('as long as there is no link, a press on "Copy link" shows an error and asks for the link again', async () => {
  fail('inviteLink', 'generate', new Error('Offline'), 2);
  const { user } = await open();
  const copy = screen.getByRole('button', { name: /^Copy link/ });
  for (const _press of [1, 2]) await user.press(copy);
  expect(showError.mock.calls).toEqual([['Something went wrong'], ['Something went wrong']]);
  expect(setStringAsync).not.toHaveBeenCalled();
  await user.press(copy);
  expect(setStringAsync).toHaveBeenCalledWith(expect.stringContaining('SAM12'), expect.anything());
  expect(told('inviteLink', 'generate')).toHaveLength(3);
});

test('if the rewards could not be fetched, they are asked for again each time the customer returns', async () => {
  const { actions, dispatch, leave, comeBack } = await open();
  for (const requests of [1, 2, 3]) {
    // The failure also removes the rewards that the app knew.
    await act(async () => dispatch(fetchPromoInfo.error()));
    await leave();
    await comeBack();
    expect(actions.filter(fetchPromoInfo.start.match)).toHaveLength(requests);
  }
});

test('friends are loaded page by page, and a page that failed can be fetched again', async () => {
  let isDown = true;
  const { user } = await open({
    friends: async ({ query }) => {
      if (isDown) return { status: 500 };
      const page = Number(query.page);
      const status = page === 0 ? FriendStatus.COMPLETED : FriendStatus.IN_PROGRESS;
      const data = [{ firstName: 'Friend', lastName: `${page}`, status, referrerValue: 10 }];
      return { data: { data, pageInfo: { hasMore: page < 2, currentPage: page } } };
    },
  });
  const press = async (name: string) => user.press(await screen.findByRole('button', { name }));
  await screen.findByText('Something went wrong');
  isDown = false;
  await press('Try again');
  await press('See more');
  await screen.findByText('Friend 1');
  isDown = true;
  await press('See more');
  await screen.findByText('Something went wrong');
  isDown = false;
  await press('Try again');
  await screen.findByText('Friend 2');
  expect(screen.getAllByText(/^Friend \d$/)).toHaveLength(3);
  expect(screen.getAllByText('+ £10.00')).toHaveLength(3);
  expect([screen.getAllByText('Completed').length, screen.getAllByText('Pending').length]).toEqual([1, 2]);
  expect(screen.queryByText('See more')).toBeNull();
  await act(async () => {});
});
