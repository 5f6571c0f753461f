import { act, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { clearJournal, told } from '@/platform/journal';
import { liveChat } from '@/platform/liveChat';
import { initMixpanel } from '@/services/analytics';
import { settings } from '@/shared/config/settings';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setAppCountry } from '@/state/app/actions';
import { fetchTransactionHistory, openIntercomChat } from '@/state/customer/actions';
import { makeCustomerDetails, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { HelpScreen } from './HelpScreen';

const { GB, IE, US } = CountryCode;
const customerDetails = makeCustomerDetails({ firstName: 'Amelia' });
const unread = jest.spyOn(liveChat, 'getUnreadConversationCount').mockResolvedValue(0);

interface Situation {
  country?: CountryCode;
  customer?: object;
  auth?: object;
  params?: object;
}

async function openHelp({ country = GB, customer, auth, params }: Situation = {}) {
  const known = { customerDetails, transactionHistory: { allTransactions: [] } };
  const state = { app: { country }, customer: { ...known, ...customer }, auth };
  const app = await render(<HelpScreen />, { state, params });
  await screen.findByText('Legal Documents');
  return app;
}

const press = async ({ user }: Awaited<ReturnType<typeof openHelp>>, name: string) =>
  user.press(screen.getByRole('button', { name }));

beforeAll(async () => {
  await initMixpanel(undefined, 'token');
  jest.spyOn(Linking, 'openURL').mockResolvedValue();
});
beforeEach(clearJournal);

const overdue = { totalOverdueAmount: 12.5 };
const dra = { customer: { dra: true } };

test.each([
  [
    'an identity check, whatever is overdue',
    { customerPlan: { idvRequired: true }, transactionDetail: overdue },
    dra,
    /ID verification/,
  ],
  ['what is overdue', { transactionDetail: overdue }, undefined, /overdue instalment/],
  ['the agency that collects overdue money', { transactionDetail: overdue }, dra, /Debt Recover Agency/],
])('before the chat the customer reads about %s', async (_, customer, auth, title) => {
  const app = await openHelp({ customer, auth });
  await press(app, 'Live Chat');
  expect(screen.getByRole('heading', { name: title })).toBeTruthy();
  expect(told('analytics', 'track').at(-1)?.[0]).toMatch(/^help_center_home_live_chat_.*_modal$/);
  expect(app.actions.filter(openIntercomChat.match)).toEqual([]);
});

test('the chat opens at once for a customer who has nothing overdue and no identity check to do', async () => {
  const app = await openHelp({ customer: { transactionDetail: { totalOverdueAmount: 0 } }, auth: dra });
  await press(app, 'Live Chat');
  expect(app.actions.filter(openIntercomChat.match)).toHaveLength(1);
  const support = { origin: 'live_chat_button_clicked', screen: 'help_center_home_page' };
  expect(told('analytics', 'track').at(-1)).toEqual(['support_requested', support]);
});

test('an answer from support is shown until it is read', async () => {
  unread.mockResolvedValueOnce(3);
  const app = await openHelp();
  await press(app, 'Continue chatting with us');
  expect(told('liveChat', 'presentMessages')).toHaveLength(1);
  expect(screen.queryByText('Continue chatting with us')).toBeNull();
});

const declined = settings.environments.Production.PURCHASE_DECLINED_BY_GPS_INTERCOM_ARTICLE_ID;

test.each([
  [GB, [[declined.GB]]],
  [IE, []],
  [US, [[declined.US]]],
])('a notification opens the article for country %s, if there is one', async (country, opened) => {
  await openHelp({ country, params: { openIntercomArticle: 'purchase-declined-by-gps' } });
  expect(told('liveChat', 'presentArticle')).toEqual(opened);
});

test('the video of a notification opens once, as soon as the chosen country has that video', async () => {
  const app = await openHelp({ country: US, params: { openVideo: 'how_to_use_rewards' } });
  expect(app.navigation.navigate).not.toHaveBeenCalled();
  for (const country of [GB, IE]) await act(async () => app.dispatch(setAppCountry(country)));
  expect(app.navigation.navigate.mock.calls).toEqual([[RouteNames.FULL_SCREEN_VIDEO]]);
  expect(app.getState().customer.selectedVideo).toMatchObject({
    source: expect.stringMatching(/how_to_use_rewards\.mp4$/),
  });
});

// The ids of the help centre's pages that the quick links open.
const IN_BRITAIN = { articles: ['6666', '17653'], collections: ['1725', '1727', '1729'] };
const IN_THE_US = { articles: ['19308', '22400', '22404'], collections: ['4505', '5085'] };

const LINKS = ['Getting started', 'Refunds', 'Card not working', "Can't pay back", 'Linking debit card'];

test.each([
  [GB, IN_BRITAIN],
  [US, IN_THE_US],
])('the quick links open the help pages for country %s', async (country, opened) => {
  const app = await openHelp({ country });
  for (const name of LINKS) await press(app, name);
  expect({
    articles: told('liveChat', 'presentArticle').flat(),
    collections: told('liveChat', 'presentCollection').flat(),
  }).toEqual(opened);
});

test('in Ireland, where the chat cannot start, all help is on the web', async () => {
  const app = await openHelp({ country: IE });
  for (const name of [...LINKS, 'Type your question here']) {
    jest.mocked(Linking.openURL).mockClear();
    await press(app, name);
    expect(Linking.openURL).toHaveBeenCalledWith(expect.stringMatching(/\/help\/gb$/));
  }
});

test('each of the latest three purchases leads to the help with it', async () => {
  const allTransactions = ['9', '8', '7', '6'].map((gpsTransactionId) =>
    makeTransaction({ gpsTransactionId, displayName: `Shop ${gpsTransactionId}` }),
  );
  const app = await openHelp({ customer: { transactionHistory: { allTransactions } } });
  expect(screen.getAllByText(/^Shop/)).toHaveLength(3);
  await press(app, 'Limit changes');
  expect(told('liveChat', 'presentArticle')).toEqual([['23629']]);
  await app.user.press(screen.getByText('Shop 8'));
  expect(app.navigation.navigate).toHaveBeenCalledWith(RouteNames.PAYMENT_HELP, { transactionId: '8' });
});

test('nothing stands below the latest purchases until they are known, take too long or fail', async () => {
  jest.useFakeTimers();
  await render(<HelpScreen />);
  expect(screen.getByText('Quick links')).toBeVisible();
  expect(screen.queryByText('Legal Documents')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(2000));
  expect(screen.getByText('Legal Documents')).toBeVisible();

  const { dispatch } = await render(<HelpScreen />);
  expect(screen.queryByText('Legal Documents')).toBeNull();
  await act(async () => dispatch(fetchTransactionHistory.error()));
  expect(screen.getByText('Legal Documents')).toBeVisible();
  jest.useRealTimers();
});
